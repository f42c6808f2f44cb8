import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import type { ScreenName } from '@/app/routes/ScreenName';
import { useLeave } from '@/app/routes/useLeave';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import type { ChargingSession } from '@/backend_client';
import { Modal } from '@/design_system';
import { selectIsAdHoc } from '@/features/auth/data/state/authenticationSlice';
import { setPaymentSessionMethod } from '@/features/payments/data/paymentSlice';

import { openMatterOf } from '../../data/paying/payingRules';
import { ChargingStoppedView } from './ChargingStoppedView';
import { PayForSession } from './PayForSession';
import { usePayAgain } from './usePayAgain';
import { type SessionEvse, usePayingMethod } from './usePayingMethod';

interface Props {
  session: ChargingSession | undefined;
  evse: SessionEvse | undefined;
  originScreen?: ScreenName;
  isSessionLoading?: boolean;
}

/**
 * Lies over a summary while its session isn't settled. Its content goes with every other screen and every new read, so
 * a payment under way is held here.
 */
export const SessionSummaryErrorModal = ({ session, evse, originScreen, isSessionLoading }: Props) => {
  const dispatch = useAppDispatch();
  const leave = useLeave();
  const isFocused = useIsFocused();
  const isGuest = useAppSelector(selectIsAdHoc);
  const method = usePayingMethod(session, evse);
  const { isBalanceEnabled } = method;
  const { pay, isBusy } = usePayAgain(method, session?.id);
  const matter = openMatterOf(session, { isSessionLoading, hasJustEnded: originScreen === 'ActiveSession' });
  const isStopped = matter === 'stoppedForBalance';

  // It is used up, however it was chosen: the next start names anew what pays there.
  useEffect(() => {
    if (isStopped) dispatch(setPaymentSessionMethod({}));
  }, [isStopped, dispatch]);

  if (!session || !matter) return null;
  // A guest is to pay before they go, as long as there is something to press.
  const hasButtons = isStopped ? isBalanceEnabled : Boolean(method.paymentSettings?.paymentProcessor?.type);
  const close = isGuest && hasButtons ? undefined : leave;
  return (
    <Modal
      isVisible={isFocused}
      type={matter === 'awaitsTransfer' || isBusy ? 'info' : 'danger'}
      onClose={close}
      onBackdropPress={close}
    >
      {isStopped ? (
        <ChargingStoppedView
          locationId={session.locationId}
          evseId={evse?.id}
          sessionPaymentId={method.paymentId}
          isBalanceEnabled={isBalanceEnabled}
          mayChange={!method.isBalanceAlone}
        />
      ) : (
        <PayForSession {...{ session, method, isBusy }} onPay={() => pay(session)} />
      )}
    </Modal>
  );
};
