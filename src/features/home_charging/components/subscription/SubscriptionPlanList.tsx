import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { SubscriptionPlan } from '@/backend_client';
import { Typography } from '@/design_system';
import type { PlanActions } from '@/features/subscriptions/components/confirmation/useSubscriptionModal';
import { SubscriptionItem } from '@/features/subscriptions/components/plans/SubscriptionItem';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

/** The few plans that a charger accepts; it scrolls with the charger's page. */
export const SubscriptionPlanList = ({ plans, actions }: { plans: SubscriptionPlan[]; actions: PlanActions }) => {
  const { t } = useTranslation();
  const [selectedId, setSelectedId] = useState<number>();
  useFocusCallbacks({ onBlur: () => setSelectedId(undefined) });
  return (
    <>
      <Typography type="h2">{t('subscriptionPlans:choose_subscription_plan')}</Typography>
      {plans.map((plan) => (
        <SubscriptionItem
          key={plan.id}
          plan={plan}
          isSelected={plan.id === selectedId}
          actions={actions}
          onPress={setSelectedId}
        />
      ))}
    </>
  );
};
