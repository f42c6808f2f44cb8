/*
 * Puts the screen of saved methods together from one query and one set of changes. The query's
 * list is narrowed by ownMethods to the methods that can be changed here, and useMethodChanges
 * holds the state that the list, the alert and both modals share. A press in the list starts a
 * change, deletion.asking decides which modal is open, and the modals' answers go back to the same
 * hook.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert } from '@/design_system';
import { NextStepPostSignUpButton } from '@/features/auth/components/post_sign_up/NextStepPostSignUpButton';
import { LoadingOverlay } from '@/shared/loading_overlay/LoadingOverlay';

import { ownMethods, validMethods } from '../../data/methods/paymentMethodRules';
import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import { AddMethodOffer } from '../adding/AddMethodOffer';
import { PaymentMethodsContainerTestID } from '../testIds';
import { BankLogo } from './BankLogo';
import { DeletePaymentMethodModal } from './DeletePaymentMethodModal';
import { MethodChangeAlert } from './MethodChangeAlert';
import { MethodsPage } from './MethodsPage';
import { OtherPaymentMethods } from './OtherPaymentMethods';
import { PaymentMethodsList } from './PaymentMethodsList';
import { SelectDefaultPaymentMethodModal } from './SelectDefaultPaymentMethodModal';
import { useMethodChanges } from './useMethodChanges';

/** The user's saved methods. Here they choose the default, delete methods and add others. */
export const PaymentMethodsContainer = () => {
  const { t } = useTranslation();
  // The full list is kept beside the narrowed one, because OtherPaymentMethods does its own
  // filtering and the sign-up button depends on there being no method of any kind.
  const { paymentMethods = [] } = usePaymentMethods();
  const methods = ownMethods(paymentMethods);
  // Called once and handed down: the deletion lives in this call's local state, so a second call
  // in a child would know nothing of it.
  const changes = useMethodChanges(methods);
  // The candidates leave out the doomed method and those already refused as default. With valid
  // methods A, B and C, deleting A after B was refused leaves only C.
  const { deletion, candidates } = changes;

  return (
    <>
      <MethodsPage>
        {methods.length === 0 ? (
          <Alert title={t('payment_methods:no-cards')} testID={PaymentMethodsContainerTestID.NO_METHODS_ALERT} />
        ) : (
          <PaymentMethodsList
            paymentMethods={methods}
            errorMethodId={changes.removalError && deletion?.doomed.id}
            onMethodSelect={changes.makeDefault}
            onMethodDelete={changes.askToDelete}
          />
        )}
        <AddMethodOffer />
        <OtherPaymentMethods paymentMethods={paymentMethods} />
        {paymentMethods.length === 0 && <NextStepPostSignUpButton />}
        <BankLogo />
        {changes.isRemoving && <LoadingOverlay />}
      </MethodsPage>
      <MethodChangeAlert changes={changes} />
      {deletion?.asking === 'confirmation' && (
        <DeletePaymentMethodModal
          paymentMethod={deletion.doomed}
          remainingCardsCount={validMethods(methods).length - 1}
          onDeleteConfirm={changes.confirmDeletion}
          onClose={changes.cancelDeletion}
        />
      )}
      {deletion?.asking === 'newDefault' && candidates.length > 0 && (
        <SelectDefaultPaymentMethodModal
          paymentMethods={candidates}
          cardToDelete={deletion.doomed}
          isRetryAfterFailure={deletion.failedPicks.length > 0}
          onConfirm={changes.chooseNewDefault}
          onCancel={changes.cancelDeletion}
        />
      )}
    </>
  );
};
