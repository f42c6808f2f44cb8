import { useState } from 'react';
import { FlatList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { lacksPage } from '@/app/cache/pagedList';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { BalanceHistoryEntry } from '@/backend_client';
import { Alert, Typography, useTheme } from '@/design_system';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { errorOfReads } from '@/shared/screen_container/errorOfReads';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';

import { useGetBalanceHistoryQuery } from '../../data/wallet/HistoryEndpoints';
import { useGetTopUpPackagesQuery, useGetTopUpStatusQuery } from '../../data/wallet/TopUpEndpoints';
import { useGetProfileVouchersQuery } from '../../data/wallet/VouchersEndpoints';
import { MyBalanceTestIds } from '../testIds';
import { useSuccessfulTopUpAlert } from '../top_up/useSuccessfulTopUpAlert';
import { TimeLimitedVoucherContainer } from '../vouchers/TimeLimitedVoucherContainer';
import { BalanceHeader } from './BalanceHeader';
import { BalanceHistoryItem } from './BalanceHistoryItem';
import { TransactionInfoModal } from './TransactionInfoModal';

const historyItemKeyExtractor = (_: BalanceHistoryEntry, index: number) => `historyItem-${index}`;

/** The wallet: its balance, its vouchers and all movements. If the balance can't pay, only a voucher leads here. */
export const MyBalanceContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const hasWallet = Boolean(useSettings().features?.payments?.isBalanceEnabled);
  const [page, setPage] = useState(1);
  const [explanation, setExplanation] = useState('');
  const history = useGetBalanceHistoryQuery(page);
  const status = useGetTopUpStatusQuery();
  const packages = useGetTopUpPackagesQuery(undefined, { skip: !status.data?.topUpEnabled });
  const vouchers = useGetProfileVouchersQuery();
  useSuccessfulTopUpAlert();

  // The list reports its end only once, perhaps while a page is being read: so that is remembered.
  const [isAtEnd, setIsAtEnd] = useState(false);
  if (isAtEnd && !history.isFetching) {
    setIsAtEnd(false);
    if (!history.isError && page < (history.data?.lastPage ?? 0)) setPage(page + 1);
  }
  // If a later page can't be read, the list keeps the others and offers to read it again.
  const pages = { isError: history.isError && lacksPage(history.data, page), refetch: history.refetch };
  const startAnew = () => (page === 1 ? void history.refetch() : setPage(1));

  return (
    <>
      <ScreenContainerView
        // Waits for all parts, as late ones above the receipts would push them down. Vouchers that can't be read are left
        // out: to wait for them again would take away the list that asks for them, and so on for ever.
        showLoading={history.isLoading || status.isLoading || (vouchers.isLoading && !vouchers.error)}
        errorComponent={errorOfReads(pages, status, packages)}
        onFocus={startAnew}
        style={{ paddingTop: 0, paddingBottom: 0 }}
        testID={MyBalanceTestIds.Container}
      >
        <FlatList
          data={history.data?.data}
          keyExtractor={historyItemKeyExtractor}
          renderItem={({ item }) => <BalanceHistoryItem item={item} onExplain={setExplanation} />}
          ListHeaderComponent={
            <View style={{ gap: theme.spacingS }}>
              {hasWallet && <BalanceHeader status={status.data} />}
              <TimeLimitedVoucherContainer />
              <Typography type="h2">{t('wallet:history-title')}</Typography>
              {history.data?.data.length === 0 && <Alert title={t('top-up-package:no_balance_records')} />}
            </View>
          }
          refreshing={history.isFetching}
          onRefresh={startAnew}
          onEndReached={() => setIsAtEnd(Boolean(history.data))}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{
            gap: theme.spacingS,
            paddingTop: theme.spacingS,
            paddingBottom: bottom + theme.spacingS,
          }}
        />
      </ScreenContainerView>
      {explanation ? <TransactionInfoModal description={explanation} onClose={() => setExplanation('')} /> : null}
    </>
  );
};
