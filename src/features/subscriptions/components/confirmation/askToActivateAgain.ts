import type { Translate } from '@/app/localisation/texts';
import { userStay } from '@/app/state/userStay';
import type { SubscriptionPlan } from '@/backend_client';
import { showAlert } from '@/platform/dialogs/showAlert';

/** The system's alert stays open when its user is signed out: a yes then counts for nothing. */
export const askToActivateAgain = (t: Translate, plan: SubscriptionPlan): Promise<boolean> =>
  new Promise((answer) => {
    showAlert(
      t('subscriptionPlans:activate_subscription'),
      t('subscriptionPlans:alerts.activation', { subscriptionName: plan.name }),
      [
        { text: t('subscriptionPlans:alerts.confirm'), onPress: userStay.forThisUser(() => answer(true)) },
        { text: t('subscriptionPlans:alerts.cancel'), style: 'cancel', onPress: () => answer(false) },
      ],
      { onDismiss: () => answer(false) },
    );
  });
