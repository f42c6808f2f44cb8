import { memo } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { type BalanceHistoryEntry, OperationTypeEnum } from '@/backend_client';
import { Button, Icon, Item, ItemsGroup, useTheme } from '@/design_system';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';
import { useDualPriceFormatter } from '@/shared/operator_formats/useDualPriceFormatter';
import { useUserBalance } from '@/shared/operator_formats/useUserBalance';

import { formatAmount } from '../../data/wallet/walletRules';
import { BalanceHistoryTestID } from '../testIds';
import { ReceiptButton } from './ReceiptButton';

interface Props {
  item: BalanceHistoryEntry;
  onExplain: (explanation: string) => void;
}

const HistoryItem = ({ item, onExplain }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatDate } = useDateTimeFormat();
  const { getDualPriceOrderList } = useDualPriceFormatter();
  const balance = useUserBalance();
  const { timestamp, receiptUrl, operationType } = item;
  const explanation = item.app_info || (receiptUrl ? undefined : item.reason);
  const amounts = getDualPriceOrderList({
    amount: item.amount ?? 0,
    currencyId: item.currencyId ?? balance?.currencyId,
    operatorCountry: balance?.operatorCountry,
  });

  return (
    <ItemsGroup rowGap={1} testID={BalanceHistoryTestID.HistoryItemGroup}>
      <Item
        sharpBorder
        title={timestamp ? formatDate(timestamp) : ''}
        leftElement={<Icon icon="calendar-blank" />}
        rightElement={
          <View style={{ flexDirection: 'row', gap: theme.spacingS }}>
            {explanation ? (
              <Button type="text" size="M" leftIcon="info" onPress={() => onExplain(explanation)}>
                {t('wallet:info-button')}
              </Button>
            ) : null}
            {receiptUrl ? <ReceiptButton url={receiptUrl} /> : null}
          </View>
        }
      />
      <Item
        size="L"
        sharpBorder
        title={amounts.map((amount) => formatAmount(item, amount))}
        description={item.note}
        leftElement={
          <Icon
            icon="coins"
            size="M"
            iconColor={operationType === OperationTypeEnum.Credit ? theme.colorSuccess : theme.colorDanger}
          />
        }
      />
    </ItemsGroup>
  );
};

/** One movement of the balance, with its receipt and its explanation. */
export const BalanceHistoryItem = memo(HistoryItem);
