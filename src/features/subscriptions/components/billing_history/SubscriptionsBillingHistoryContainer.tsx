import { useState } from 'react';

import { lacksPage } from '@/app/cache/pagedList';
import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert, useTheme } from '@/design_system';
import { RefreshControl } from '@/platform/pull_to_refresh/RefreshControl';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';

import { useGetBillingHistoryQuery } from '../../data/SubscriptionsEndpoints';
import { HistoryList } from '../HistoryList';
import { SubscriptionsHistoryContainerTestID } from '../testIds';
import { SubscriptionBillingHistoryItem } from './SubscriptionBillingHistoryItem';

export const SubscriptionsBillingHistoryContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const [page, setPage] = useState(1);
  const { data: bills, isFetching, isError, refetch } = useGetBillingHistoryQuery(page);
  const startAnew = () => (page === 1 ? void refetch() : setPage(1));

  return (
    <ScreenContainerView
      showLoading={isFetching && page === 1}
      skeletonLoaderType="SubscriptionsBillingHistory"
      errorComponent={{ show: isError && lacksPage(bills, page), onErrorRetry: () => void refetch() }}
      onFocus={startAnew}
      style={{ paddingBottom: 0 }}
      testID={SubscriptionsHistoryContainerTestID.SubscriptionsHistoryContainer}
    >
      <HistoryList
        data={bills?.data}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <SubscriptionBillingHistoryItem item={item} />}
        ListEmptyComponent={<Alert title={t('subscriptionPlans:billing_history_no_data')} />}
        refreshControl={
          <RefreshControl refreshing={isFetching} onRefresh={startAnew} tintColor={theme.colorTextMuted} />
        }
        onEndReached={() => !isFetching && page < Number(bills?.lastPage) && setPage(page + 1)}
      />
    </ScreenContainerView>
  );
};
