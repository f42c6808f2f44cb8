import { Alert } from '@/design_system';

import { useSubscriptionMutations } from '../../data/useSubscriptionMutations';

/** Why the last action failed, unless the alert in place of the cancel button says so already. */
export const SubscriptionActionsAlert = ({ error }: { error?: string }) => {
  const { shouldShowErrorCancelAlert } = useSubscriptionMutations().cancelState;
  return error && !shouldShowErrorCancelAlert ? <Alert type="danger" title={error} /> : null;
};
