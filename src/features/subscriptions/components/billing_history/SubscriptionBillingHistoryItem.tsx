import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { SubscriptionBillingHistoryEntry } from '@/backend_client';
import { Typography, useTheme } from '@/design_system';
import { getCreditCardImage } from '@/features/payments/components/pictures/getCreditCardImage';
import { ReceiptButton } from '@/features/payments/components/wallet/ReceiptButton';

import { feeLine } from '../../data/plans/planTexts';
import { DateRow } from '../DateRow';
import { Row } from '../Row';
import { Rows } from '../Rows';
import { SubscriptionBillingHistoryTestID } from '../testIds';
import { useAmounts } from '../useAmounts';
import { useBillerName } from '../useBillerName';

const PaidVia = ({ item }: { item: SubscriptionBillingHistoryEntry }) => {
  const { theme } = useTheme();
  const biller = useBillerName();
  const { billingType, paymentMethodType, paymentMethodLast4 } = item;
  const { methodType, cardNetwork, bankTransferType, name } = item.paymentDetails ?? {};
  const payer = billingType === 'internal' ? `(**** ${paymentMethodLast4 ?? ''})` : biller;
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: theme.spacingXS }}>
      {(paymentMethodType ?? methodType) &&
        getCreditCardImage({ paymentType: methodType, cardNetwork, bankTransferType })}
      <Typography type="bodySmall">{methodType === 'bank_transfer' ? name : payer}</Typography>
    </View>
  );
};

export const SubscriptionBillingHistoryItem = ({ item }: { item: SubscriptionBillingHistoryEntry }) => {
  const { t } = useTranslation();
  const { inline, stacked } = useAmounts(item);
  const { receiptUrl } = item;
  const fees = feeLine(t, inline, item);

  return (
    <Rows testID={SubscriptionBillingHistoryTestID.SubscriptionBillingHistoryGroup}>
      <DateRow date={item.creationDate} name={item.subscriptionPlanName} />
      <Row
        size="M"
        icon="coins"
        title={stacked(item.totalAmount)}
        rightElement={receiptUrl && <ReceiptButton url={receiptUrl} />}
      />
      {item.billingType && <Row title={t('subscriptionPlans:paid_via')} rightElement={<PaidVia item={item} />} />}
      {fees ? <Row title={fees} /> : null}
    </Rows>
  );
};
