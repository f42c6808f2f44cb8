import { useLeftDrawer } from '@/app/routes/LeftDrawerContext';
import { Modal } from '@/design_system';
import { useNavigate } from '@/features/locations/components/useNavigate';

import { ConfirmationBody } from './ConfirmationBody';
import type { Confirmation } from './useSubscriptionModal';

export const SubscriptionModal = (modal: Confirmation) => {
  const { navigateToMap } = useNavigate();
  const drawer = useLeftDrawer();
  const { isVisible, hasError, plan, onClose } = modal;

  // Also while an action is under way: without a network, its end may be far.
  const dismiss = () => {
    if (!hasError) return onClose();
    // Until it is paid, nothing else can be done with the subscription.
    navigateToMap();
    drawer?.current?.openDrawer();
  };

  return (
    <Modal isVisible={isVisible} type={hasError ? 'danger' : undefined} onClose={dismiss} onBackdropPress={dismiss}>
      <ConfirmationBody modal={modal} asksForTerms={plan !== undefined} />
    </Modal>
  );
};
