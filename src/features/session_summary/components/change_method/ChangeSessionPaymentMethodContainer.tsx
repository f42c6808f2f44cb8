import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import { useAppDispatch } from '@/app/state/hooks';
import { useLastingWork } from '@/app/state/useLastingWork';
import { userStay } from '@/app/state/userStay';
import type { PaymentMethod, SessionId } from '@/backend_client';
import { SelectBox, useTheme, useToast } from '@/design_system';
import { useStartSessionErrors } from '@/features/active_session/data/refusals/useSessionErrors';
import {
  useGetAvailableSessionPaymentMethodsQuery,
  useGetSessionQuery,
  useUpdateSessionMutation,
} from '@/features/active_session/data/SessionEndpoints';
import { toSessionStartError } from '@/features/active_session/data/sessionErrors';
import { useTakesSavedMethodsOnly } from '@/features/locations/components/evse/useTakesSavedMethodsOnly';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { AddMethodButton } from '@/features/payments/components/adding/AddMethodButton';
import { MethodBox } from '@/features/payments/components/methods/MethodBox';
import { methodsForSession } from '@/features/payments/data/methods/methodsForSession';
import { useCanAddPaymentMethod } from '@/features/payments/data/methods/useCanAddPaymentMethod';
import { usePaymentMethodAllowed } from '@/features/payments/data/methods/usePaymentMethodAllowed';
import { BALANCE } from '@/features/payments/data/methods/waysToPay';
import { useUserBalance } from '@/shared/operator_formats/useUserBalance';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { payingOf } from '../../data/paying/payingRules';
import { settleEarlier } from '../../data/paying/settleEarlier';
import { useSessionPlace } from '../useSessionPlace';
import { ConfirmationModal } from './ConfirmationModal';

const TOAST_MS = 5000;

/** Moves a finished session to another of the methods that may pay it, or to the balance. */
export const ChangeSessionPaymentMethodContainer = ({ sessionId }: { sessionId: SessionId }) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { theme } = useTheme();
  const leave = useLeave();
  const { showSuccessToast, showErrorToast } = useToast();
  const methods = useGetAvailableSessionPaymentMethodsQuery(sessionId, { refetchOnMountOrArgChange: true });
  const { data: session } = useGetSessionQuery(sessionId);
  const hasOnlySaved = useTakesSavedMethodsOnly(useSessionPlace(session).evse);
  const { features } = useSettings();
  const areSavedMethodsAllowed = usePaymentMethodAllowed();
  // At home the balance is offered anyway if saved methods may not pay: nothing else would be left.
  const isAllThatIsLeft = session?.isPersonal && !areSavedMethodsAllowed;
  const isBalanceOffered = features?.payments?.isBalanceEnabled && (!hasOnlySaved || isAllThatIsLeft);
  const offered = methodsForSession(methods.data, {
    areSavedMethodsAllowed,
    areSubscriptionsEnabled: Boolean(features?.subscriptions?.isEnabled),
  });
  const balance = useUserBalance();
  const { canAddPaymentMethod } = useCanAddPaymentMethod();
  const [updateSession, { error, originalArgs: asked, reset }] = useUpdateSessionMutation();
  const refusal = useStartSessionErrors(error && toSessionStartError(error));
  const { alone, isRunning } = useLastingWork(payingOf(sessionId));
  const [choice, setChoice] = useState<PaymentMethod | typeof BALANCE>();
  const chosen = choice === BALANCE ? undefined : choice;
  const paymentMethodId = chosen?.id ?? null;
  // Shows a refusal only for the method that was refused: the user may have chosen another since.
  const isRefused = asked && 'paymentMethodId' in asked && asked.paymentMethodId === paymentMethodId;
  const methodName = `"${chosen?.name ?? t('wallet:balance-label')}"`;

  const change = async () => {
    const refuse = userStay.forThisUser(showErrorToast);
    const earlier = await dispatch(settleEarlier(sessionId, t));
    if (earlier?.isPaid) return leave();
    if (earlier) return refuse(earlier.reason);
    const { data } = await updateSession({ sessionId, paymentMethodId });
    if (!data) return;
    showSuccessToast(t('session:summary.change-payment-method-confirm.success-message', { methodName }), {
      visibilityTime: TOAST_MS,
    });
    leave();
  };
  /** A change under way isn't reset: a user who comes back to its question finds it still busy. */
  const choose = (next: typeof choice) => {
    if (!isRunning) reset();
    setChoice(next);
  };

  return (
    <>
      <ScreenContainerScrollView
        showLoading={methods.isFetching}
        errorComponent={{
          show: methods.isError,
          message: t('session:summary.change-payment-method-confirm.available-methods-error'),
          onErrorRetry: () => void methods.refetch(),
        }}
        style={{ gap: theme.spacingS }}
      >
        {offered.map((method) => (
          <MethodBox
            key={method.id}
            method={method}
            checked={method.id === chosen?.id}
            onPress={() => choose(method)}
          />
        ))}
        {isBalanceOffered && (
          <SelectBox
            icon="coins"
            title={`${t('wallet:balance-label')} ${balance?.formattedAmount ?? 0}`}
            checked={choice === BALANCE}
            onPress={() => choose(BALANCE)}
          />
        )}
        {areSavedMethodsAllowed && canAddPaymentMethod && <AddMethodButton />}
      </ScreenContainerScrollView>
      {choice && (
        <ConfirmationModal
          paymentMethod={chosen}
          methodName={methodName}
          errorMessage={isRefused ? refusal?.errorMessage : undefined}
          isLoading={isRunning}
          onClose={() => choose(undefined)}
          onConfirm={() => void alone(change)}
        />
      )}
    </>
  );
};
