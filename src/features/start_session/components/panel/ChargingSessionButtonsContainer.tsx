import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { PriceTypeEnum } from '@/backend_client';
import { Alert } from '@/design_system';
import type { ChargingSessionControl } from '@/features/active_session/components/control/useChargingSession';
import { PreAuthFailureModal } from '@/features/active_session/components/modals/PreAuthFailureModal';
import { useHandOverToSession } from '@/features/active_session/components/useHandOverToSession';
import { useCheckForCompletedSession } from '@/features/active_session/data/freshness/useCheckForCompletedSession';
import { isSessionUnderWay } from '@/features/active_session/data/ongoing/sessionStage';
import { useIsOwnIdleCar } from '@/features/active_session/data/ongoing/useIsOwnIdleCar';
import { whyStartFailed } from '@/features/active_session/data/rules/whyStartFailed';
import { EvseAlerts } from '@/features/locations/components/evse/EvseAlerts';
import { useReservation } from '@/features/locations/components/reservation/useReservation';
import { ReservationTestIds } from '@/features/locations/components/testIds';
import {
  isEVSEAvailable,
  isEvseOccupiedByCurrentUser,
  isEvseReservedByCurrentUser,
} from '@/features/locations/data/evseRules';
import { hostOf } from '@/features/locations/data/otherOperators';
import type { useSessionPaymentMethod } from '@/features/payments/components/session_method/useSessionPaymentMethod';
import { useInvoiceDetails } from '@/features/profile/data/useInvoiceDetails';
import { useProfileStatuses } from '@/features/profile/data/useProfileStatuses';
import { useAnnouncement } from '@/shared/forms/useAnnouncement';
import { Portal } from '@/shared/portal/Portal';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import { offersReservations } from '../../data/screen/reservationControls';
import { mustChooseMethod, panelOf } from '../../data/screen/startRules';
import type { OffPeak } from '../off_peak/useOptimizedOffPeak';
import { Reservations } from '../reservation/Reservations';
import { useReservationSettings } from '../reservation/useReservationSettings';
import type { Charger } from '../screen/Charger';
import { NewPriceAlert } from '../screen/NewPriceAlert';
import { StartButtons } from './StartButtons';
import { useCanStartCheck } from './useCanStartCheck';
import { useStartPresses } from './useStartPresses';
import { WayOut } from './WayOut';

interface Props extends Charger {
  control: ChargingSessionControl;
  method: ReturnType<typeof useSessionPaymentMethod>;
  offPeak: OffPeak | undefined;
  onChangeMethod: () => void;
  /** Scrolls to the row with the payment method. */
  onShowMethod: () => void;
}

/** The foot of the start screen, for a driver with an account at one of the operator's EVSEs. */
export const ChargingSessionButtonsContainer = ({
  control,
  method,
  offPeak,
  onChangeMethod,
  onShowMethod,
  ...charger
}: Props) => {
  const { t } = useTranslation();
  const { evse } = charger;
  const { activeSession, sessionError: error } = control;
  const isInView = useIsFocused();
  const { profile } = useProfileStatuses();
  const { hasMissingInvoiceDetails } = useInvoiceDetails();
  const reservation = useReservation(evse.id);
  const reservationId = reservation.activeReservation?.id;

  const hostId = hostOf(evse, profile);
  const hasReservations = offersReservations(useReservationSettings(hostId));
  const isEvseAvailable = isEVSEAvailable(evse, reservationId);
  const isOwnIdleCar = useIsOwnIdleCar(evse);
  const mayBeForUser = isEvseAvailable || isOwnIdleCar;
  const isOccupiedByUser = isEvseOccupiedByCurrentUser(activeSession?.evseId, evse.identifier);
  const presses = useStartPresses(charger, control, hostId, method);
  const mustChoose = mustChooseMethod(charger, method);
  const canStart =
    mayBeForUser &&
    charger.tariff?.priceType !== PriceTypeEnum.ChargingNotAllowed &&
    !mustChoose &&
    !control.hasCheckSessionStartFailed &&
    !control.isFetchingCanSessionStart &&
    !reservation.isLoadingCreateReservation;

  const isTakenByOthers = !isEvseAvailable && !isOccupiedByUser && !presses.isBusy;
  useCanStartCheck({ evseId: evse.id, isTakenByOthers, control, method, mustChoose, isBusy: presses.isBusy });
  useFocusCallbacks({ onFocus: reservation.refetchRestriction });
  const hasBegunHere = isOccupiedByUser && activeSession !== undefined && isSessionUnderWay(activeSession);
  useCheckForCompletedSession(isInView, hasBegunHere ? activeSession : undefined);
  useHandOverToSession(hasBegunHere, { evseId: evse.id, locationId: charger.locationId });
  // A bank's refusal is told by its own dialog.
  useAnnouncement(hasBegunHere || error?.isPreAuthFailure ? undefined : error?.errorMessage);

  // Remembers that the modal was closed: the error stays, and would open it again.
  const [isFailureSeen, setFailureSeen] = useState(false);
  if (isFailureSeen && !error?.isPreAuthFailure) setFailureSeen(false);

  const panel = panelOf(hasMissingInvoiceDetails, error);
  if (panel !== 'start') return <WayOut panel={panel} error={error} />;

  const isErrorTold = mayBeForUser && !hasBegunHere && (!error?.isPreAuthFailure || isFailureSeen);
  return (
    <>
      {isErrorTold && error?.errorMessage ? (
        <Alert
          type="warning"
          title={error.errorMessage}
          onPress={error.shouldAddPaymentMethod ? onChangeMethod : undefined}
        />
      ) : null}
      {hasReservations && reservation.reservationRestriction ? (
        <Alert
          type="warning"
          title={reservation.reservationRestriction}
          testID={ReservationTestIds.ReservationRestrictionAlert}
        />
      ) : null}
      {control.hasSessionStatusExpired && (
        <Alert type="warning" title={t('session:start.barrier.expiration-reason.no_ev_connected')} />
      )}
      {control.hasSessionStatusFailed && activeSession && (
        <Alert type="danger" title={t(whyStartFailed(activeSession))} />
      )}
      <EvseAlerts
        evse={evse}
        isOccupiedByUser={isOccupiedByUser || isOwnIdleCar}
        isReservedByUser={isEvseReservedByCurrentUser(evse, reservationId)}
      />
      <NewPriceAlert price={presses.newPrice} />
      <StartButtons {...charger} {...{ presses, offPeak, canStart }} paymentType={method.paymentType} />
      {!presses.isBusy && (
        <Reservations {...{ evse, reservation, hostId }} isStartSessionButtonEnabled={canStart && isEvseAvailable} />
      )}
      {isInView && error?.isPreAuthFailure && !isFailureSeen && (
        // In a portal, as the panel scrolls with the screen and the modal must not.
        <Portal>
          <PreAuthFailureModal
            isVisible
            failureReason={error.failureReason}
            onDismiss={() => {
              setFailureSeen(true);
              control.resetStartSession();
              onShowMethod();
            }}
          />
        </Portal>
      )}
    </>
  );
};
