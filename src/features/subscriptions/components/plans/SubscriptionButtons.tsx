import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { EmbeddedWebAppTrigger, type SubscriptionPlan, type UserSubscription } from '@/backend_client';
import { Alert, Button } from '@/design_system';
import { selectUserLanguage } from '@/features/app_settings/data/settingsSlice';
import { AddMethodOffer } from '@/features/payments/components/adding/AddMethodOffer';
import { useCanAddPaymentMethod } from '@/features/payments/data/methods/useCanAddPaymentMethod';
import { useEmbeddedWebApp } from '@/shared/web_pages/useEmbeddedWebApp';

import { ActionType, type Activation } from '../../data/actions/ActionType';
import { SubscriptionBillingMode } from '../../data/billingMode';
import { getSubscriptionStatus } from '../../data/getSubscriptionStatus';
import { useSubscriptionData } from '../../data/useSubscriptionData';
import { useSubscriptionMutations } from '../../data/useSubscriptionMutations';
import type { PlanActions } from '../confirmation/useSubscriptionModal';
import { useDueAmount } from '../useDueAmount';
import { usePaymentMethodSubscriptions } from '../usePaymentMethodSubscriptions';
import { useSubscriptionButtonState } from './useSubscriptionButtonState';

interface Props {
  plan: SubscriptionPlan;
  isCurrentSubscription: boolean;
  actions: PlanActions;
}

interface SubscribeProps extends Pick<Props, 'plan' | 'actions'> {
  type: Activation;
  label: string;
}

const SubscribeButton = ({ plan, actions, type, label }: SubscribeProps) => {
  const { isSubscribeButtonDisabled, notice } = useSubscriptionButtonState(plan);
  return (
    <>
      {notice && <Alert type={notice.type} title={notice.message} />}
      <Button
        leftIcon={type === ActionType.Switch ? 'repeat' : undefined}
        disabled={isSubscribeButtonDisabled}
        onPress={() => actions.onActivate(plan, type)}
      >
        {label}
      </Button>
    </>
  );
};

const CancelButton = ({ subscription, onCancel }: { subscription: UserSubscription; onCancel: () => void }) => {
  const { t } = useTranslation();
  const { cancelState } = useSubscriptionMutations();
  const formattedAmount = useDueAmount(subscription);
  const language = useAppSelector(selectUserLanguage);
  const webApp = useEmbeddedWebApp().getAppsWithTriggerTypeOf(EmbeddedWebAppTrigger.OnSubscriptionCancel, {
    subscriptionId: subscription.plan.id,
  });
  const labels: Partial<Record<string, string>> | undefined = webApp?.buttonLabel;

  if (cancelState.shouldShowErrorCancelAlert && formattedAmount) {
    return (
      <Alert
        type="danger"
        title={t('subscriptionPlans:payment_failed')}
        message={t('subscriptionPlans:unable_to_bill_when_cancel_message', { formattedAmount })}
      />
    );
  }
  if (subscription.hasFailedPayment) return null;
  return (
    <Button type="secondary" onPress={onCancel}>
      {labels?.[language] || t('subscriptionPlans:cancel_subscription')}
    </Button>
  );
};

/** The one thing that can be done with a plan now, and why it can or can't. */
export const SubscriptionButtons = ({ plan, isCurrentSubscription, actions }: Props) => {
  const { t } = useTranslation();
  const { userSubscription } = useSubscriptionData();
  const { canAddPaymentMethod } = useCanAddPaymentMethod();
  const { billingMode } = usePaymentMethodSubscriptions()(plan);
  const subscribe = (type: Activation, label: string) => <SubscribeButton {...{ plan, actions, type, label }} />;

  if (!isCurrentSubscription || !userSubscription) {
    if (billingMode === SubscriptionBillingMode.PaymentProcessor && !canAddPaymentMethod) return <AddMethodOffer />;
    return userSubscription
      ? subscribe(ActionType.Switch, t('subscriptionPlans:switch_plan'))
      : subscribe(ActionType.Activate, t('subscriptionPlans:activate_subscription'));
  }
  switch (getSubscriptionStatus(userSubscription)) {
    case 'expired':
      return subscribe(ActionType.Activate, t('subscriptionPlans:reactivate'));
    case 'cancelled':
      return subscribe(ActionType.ReNew, t('subscriptionPlans:reactivate'));
    case 'active':
      return <CancelButton subscription={userSubscription} onCancel={actions.handleCancel} />;
    case 'pending':
      return <Alert type="warning" title={t('subscriptionPlans:activate_texts.sepa_pending_transaction')} />;
    default:
      return null;
  }
};
