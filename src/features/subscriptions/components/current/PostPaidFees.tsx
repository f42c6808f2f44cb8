import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { UserSubscription } from '@/backend_client';
import { ChevronLink } from '@/shared/chevron/ChevronLink';

import { Row } from '../Row';
import { Rows } from '../Rows';
import { useAmounts } from '../useAmounts';

/** The fees of the running period so far, and when they are billed. */
export const PostPaidFees = ({ userSubscription }: { userSubscription: UserSubscription }) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { plan, fees, shouldUseExternalBilling } = userSubscription;
  const { inline } = useAmounts(plan);
  if (plan.type !== 'post-paid') return null;

  const by = shouldUseExternalBilling ? '_external_billing' : '';
  const description =
    (plan.usageThreshold ?? 0) > 0
      ? t(`subscriptionPlans:fees_text_treshold${by}`, { formattedThreshold: inline(plan.usageThreshold) })
      : t(`subscriptionPlans:fees_text${by}`);
  const totals = [
    ['shared_base_fee_label', fees?.baseFeeAmount.total],
    ['personal_base_fee_label', fees?.personalChargePointFeeAmount.total],
    ['charging_fees', fees?.chargingFeeAmount.total],
  ] as const;

  return (
    <View>
      <Rows>
        <Row size="M" reverseTitle icon="coins" title={t('subscriptionPlans:fees_label')} description={description} />
        {totals.map(
          ([label, total = 0]) =>
            total > 0 && <Row key={label} title={t(`subscriptionPlans:${label}`)} value={inline(total)} />,
        )}
      </Rows>
      <ChevronLink
        title={t('subscriptionPlans:view_charging_fees')}
        onPress={() => navigation.navigate('ChargingFees')}
      />
    </View>
  );
};
