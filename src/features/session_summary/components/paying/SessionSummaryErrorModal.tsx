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
 * Covers a summary while its session isn't settled. The state of a payment is kept here, as the content disappears
 * behind other screens and during reads.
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

  // The balance is used up, so the choice that led to it is dropped before the next start.
  useEffect(() => {
    if (isStopped) dispatch(setPaymentSessionMethod({}));
  }, [isStopped, dispatch]);

  if (!session || !matter) return null;
  // A guest can't close this before paying, unless there is no button to pay with.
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
