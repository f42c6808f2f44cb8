import { useLeftDrawer } from '@/app/routes/LeftDrawerContext';
import { Modal } from '@/design_system';
import { useNavigate } from '@/features/locations/components/useNavigate';

import { ConfirmationBody } from './ConfirmationBody';
import type { Confirmation } from './useSubscriptionModal';

export const SubscriptionModal = (modal: Confirmation) => {
  const { navigateToMap } = useNavigate();
  const drawer = useLeftDrawer();
  const { isVisible, hasError, hasScaRequired, plan, onClose } = modal;

  // Closes the dialog even during an action, which may take long without a network.
  const dismiss = () => {
    if (!hasError) return onClose();
    // Until the failed payment is made, nothing else can be done with the subscription.
    navigateToMap();
    drawer?.current?.openDrawer();
  };

  return (
    <Modal
      isVisible={isVisible}
      type={hasError && !hasScaRequired ? 'danger' : undefined}
      onClose={dismiss}
      onBackdropPress={dismiss}
    >
      <ConfirmationBody modal={modal} asksForTerms={plan !== undefined} />
    </Modal>
  );
};
