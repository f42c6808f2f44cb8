import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateTo } from '@/app/routes/navigateTo';
import type { SubscriptionPlan } from '@/backend_client';
import { Alert, Loader, Typography, useTheme } from '@/design_system';
import { useSubscriptionModal } from '@/features/subscriptions/components/confirmation/useSubscriptionModal';
import { SubscriptionButtons } from '@/features/subscriptions/components/plans/SubscriptionButtons';
import { SubscriptionPlanDetails } from '@/features/subscriptions/components/plans/SubscriptionPlanDetails';
import { useSubscriptionPrice } from '@/features/subscriptions/components/useSubscriptionPrice';
import { hasEnded } from '@/features/subscriptions/data/hasEnded';
import { useSubscriptionData } from '@/features/subscriptions/data/useSubscriptionData';
import { GenericErrorRestricted } from '@/shared/error_page/GenericErrorRestricted';

import { SubscriptionPlanList } from './SubscriptionPlanList';
import { SubscriptionSectionView } from './SubscriptionSectionView';

const getFilteredSubscriptionPlansPersonalCP = (offered: SubscriptionPlan[], requiredPlanIds: number[]) =>
  offered.filter(({ id }) => requiredPlanIds.includes(id));

const PlanHeading = ({ plan }: { plan: SubscriptionPlan }) => (
  <View>
    <Typography type="h1">{plan.name}</Typography>
    <Typography>{useSubscriptionPrice(plan)}</Typography>
  </View>
);

const Offer = ({ plans, requiredPlanIds }: { plans: SubscriptionPlan[]; requiredPlanIds: number[] }) => {
  const { theme } = useTheme();
  const own = useSubscriptionData().userSubscription?.plan;
  const { modal, actions } = useSubscriptionModal({ planIds: requiredPlanIds });
  const only = plans.length === 1 ? plans[0] : undefined;
  // What is owed stands with the plan that it is for.
  const shown = modal.hasError ? own : (only ?? plans.find(({ id }) => id === own?.id));

  return (
    <View style={{ gap: theme.spacingXS }}>
      {modal.isVisible && <SubscriptionSectionView {...modal} />}
      {only && shown && <PlanHeading plan={shown} />}
      {shown && (
        <SubscriptionPlanDetails plan={shown} error={actions.error} defaultBackgroundPricing>
          {!modal.isVisible && <SubscriptionButtons plan={shown} isCurrentSubscription={false} actions={actions} />}
        </SubscriptionPlanDetails>
      )}
      {!only && !modal.isVisible && <SubscriptionPlanList plans={plans} actions={actions} />}
    </View>
  );
};

/** Lets the owner of a charger that requires a plan subscribe, or settle a failed payment, on the charger's page. */
export const PersonalCPSubscriptionView = ({ requiredPlanIds = [] }: { requiredPlanIds?: number[] }) => {
  const { t } = useTranslation();
  const { subscriptionPlans, userSubscription, ...read } = useSubscriptionData();
  const plans = getFilteredSubscriptionPlansPersonalCP(subscriptionPlans, requiredPlanIds);
  const noPlan = (
    <Alert title={t('subscriptionPlans:no_subscription_plan_available')} onPress={() => navigateTo('Help')} />
  );

  const isRequired = userSubscription && requiredPlanIds.includes(userSubscription.plan.id);
  // While the bank asks about what is owed, an ended plan counts as pending.
  if (!isRequired && !hasEnded({ userSubscription }) && userSubscription?.status !== 'pending') return noPlan;
  if (plans.length > 0) return <Offer {...{ plans, requiredPlanIds }} />;
  if (read.isFetchingSubscriptionPlans) return <Loader size="M" style={{ alignSelf: 'center' }} />;
  if (!read.isErrorSubscriptionPlans) return noPlan;
  return <GenericErrorRestricted onRetry={() => void read.refetchSubscriptionPlans()} />;
};
