import type { PrivateSubscription } from '@/backend_client';
import {
  addOrUpdateGetPersonalChargePoints,
  addOrUpdateHomeChargerShare,
  removeHomeCharger,
  removeHomeChargerShare,
  replaceHomeCharger,
  replaceHomeEvse,
  upsertGetPersonalChargePoints,
} from '@/features/home_charging/data/homeChargerCache';
import {
  setFocusPersonalChargerId,
  setIsWaitingForUnlockConnectorResult,
  setUnlockConnectorStatus,
} from '@/features/home_charging/data/personalChargingSlice';

import type { HandlersOf } from './EventHandlers';

/**
 * What the backend tells a user of the chargers at home, their own and those shared with them. A charger that was just
 * added gets the focus: the tab brings it into view.
 */
export const HomeChargingService = {
  listenToPersonalEVSEStatusChange: ({ evse }, dispatch) => {
    if (evse) dispatch(replaceHomeEvse(evse));
  },

  listenToPersonalChargePointStatusChange: ({ chargePoint }, dispatch) => {
    if (chargePoint) dispatch(replaceHomeCharger(chargePoint));
  },

  listenToPersonalChargePointBecameAvailable: ({ chargePoint }, dispatch) => {
    if (!chargePoint) return;
    dispatch(addOrUpdateGetPersonalChargePoints(chargePoint));
    dispatch(setFocusPersonalChargerId(chargePoint.id));
  },

  listenToPersonalChargePointBecameUnavailable: ({ chargePointId }, dispatch) => {
    dispatch(removeHomeCharger(Number(chargePointId)));
    dispatch(setFocusPersonalChargerId());
  },

  listenToPersonalChargePointRebootTimedout: ({ chargePoint }, dispatch) => {
    if (chargePoint) dispatch(upsertGetPersonalChargePoints(chargePoint.id, chargePoint));
  },

  listenToUnlockConnectorStatusChanged: ({ unlocked = false, failReason }, dispatch) => {
    dispatch(setUnlockConnectorStatus({ unlocked, failReason }));
    dispatch(setIsWaitingForUnlockConnectorResult(false));
  },

  listenToPersonalChargePointShareAccepted: ({ chargePoint }, dispatch) => {
    if (!chargePoint) return;
    dispatch(addOrUpdateGetPersonalChargePoints(chargePoint));
    dispatch(setFocusPersonalChargerId(chargePoint.id));
  },

  listenToPersonalChargePointShareRequested: ({ chargePointId, share }, dispatch) => {
    if (share) dispatch(addOrUpdateHomeChargerShare(Number(chargePointId), share));
  },

  listenToPersonalChargePointShareDeletedNotifyMember: ({ chargePointId }, dispatch) => {
    dispatch(removeHomeCharger(Number(chargePointId)));
    dispatch(setFocusPersonalChargerId());
  },

  listenToPersonalChargePointShareDeletedNotifyOwner: ({ chargePointId, shareId }, dispatch) => {
    dispatch(removeHomeChargerShare(Number(chargePointId), Number(shareId)));
  },
} satisfies HandlersOf<PrivateSubscription>;
