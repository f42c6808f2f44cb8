import { useTranslation } from '@/app/localisation/useTranslation';
import type { SubscriptionSessionHistoryEntry } from '@/backend_client';
import { Typography } from '@/design_system';
import { useNumberFormatters } from '@/shared/operator_formats/useNumberFormatters';

import { DateRow } from '../DateRow';
import { Row } from '../Row';
import { Rows } from '../Rows';
import { SubscriptionBillingHistoryTestID } from '../testIds';
import { useAmounts } from '../useAmounts';

export const ChargingFeesItem = ({ item }: { item: SubscriptionSessionHistoryEntry }) => {
  const { t } = useTranslation();
  const { stacked } = useAmounts(item);
  const { formatEnergy, formatSeconds } = useNumberFormatters();
  return (
    <Rows testID={SubscriptionBillingHistoryTestID.SubscriptionBillingHistoryGroup}>
      <DateRow date={item.startDate} name={item.name} />
      <Row
        size="M"
        reverseTitle
        icon="coins"
        title={stacked(item.totalAmount)}
        description={t(item.isPaid ? 'subscriptionPlans:paid' : 'subscriptionPlans:due')}
      />
      <Row
        leftElement={<Typography type="bodySmall">{t('subscriptionPlans:energy')}</Typography>}
        title={formatEnergy(item.totalEnergy)}
        rightElement={
          <Typography type="bodySmall">
            {t('subscriptionPlans:duration')} {formatSeconds(item.totalDuration)}
          </Typography>
        }
      />
    </Rows>
  );
};
