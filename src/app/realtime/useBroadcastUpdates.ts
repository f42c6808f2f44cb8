import { useEffect } from 'react';

import { getSocket } from '@/app/backend/mobileSdk';
import { api } from '@/app/cache/api';
import { FOR_SALE, IDLING_SESSION, PaymentApiTag, ReservationApiTag, SessionApiTag } from '@/app/cache/tags';
import { APP_STATE_ACTIVE, APP_STATE_BACKGROUND, APP_STATE_INACTIVE } from '@/app/state/genericAppState';
import { useAppDispatch } from '@/app/state/hooks';
import { useCurrentAppState } from '@/app/state/useCurrentAppState';
import { useOnForeground } from '@/app/state/useOnForeground';
import type { Profile } from '@/backend_client';
import { readOngoingSessionsAgain } from '@/features/active_session/data/ongoing/activeSessionCache';
import { BleInstallerChannelsService } from '@/features/charger_configuration/data/BleInstallerChannelsService';
import { catchUpWithHomeChargers } from '@/features/home_charging/data/catchUpWithHomeChargers';
import { outdateLocations } from '@/features/locations/data/record/outdateLocations';
import { WALLET_TAGS } from '@/features/payments/data/wallet/purchaseRecord';

import { BroadcastUpdatesService } from './BroadcastUpdatesService';
import { CHANGED_BY_CHARGING } from './PrivateChannelsService';

/**
 * A reservation's period may have run out unheard, or its queue have moved on, a top-up have gone through at the bank's
 * own app, a card have been replaced on another phone, a session have ended, and the operator have changed what is for
 * sale. Only what is on screen is read.
 */
const MISSED_WHILE_AWAY = [
  ...Object.values(ReservationApiTag),
  PaymentApiTag.GetBalanceHistory,
  PaymentApiTag.GetPayments,
  SessionApiTag.GetUnpaidSession,
  IDLING_SESSION,
  ...FOR_SALE,
  ...CHANGED_BY_CHARGING,
];

/** Hears what the backend announces, to everyone and to this user, for as long as the app is in front. */
export const useBroadcastUpdates = (userId: Profile['id'] | undefined): void => {
  const dispatch = useAppDispatch();
  const { currentAppState } = useCurrentAppState();
  // There is none until the app has started, which may take a second try.
  const socket = getSocket();

  useEffect(() => {
    if (currentAppState === APP_STATE_INACTIVE || currentAppState === APP_STATE_BACKGROUND) socket?.disconnect();
  }, [socket, currentAppState]);

  // What is another's must not reach the next user.
  useEffect(() => () => socket?.leavePrivateChannel(), [socket, userId]);

  // Events of the time without a connection are lost.
  useEffect(
    () =>
      socket?.onComeback(async () => {
        dispatch(outdateLocations());
        void dispatch(BleInstallerChannelsService.rereadConfiguredCharger());
      }),
    [socket, dispatch],
  );
  useEffect(() => {
    if (!userId) return;
    return socket?.onComeback(async () => {
      dispatch(api.util.invalidateTags([...WALLET_TAGS, ...MISSED_WHILE_AWAY]));
      // Only now is the user's channel sure to be open: a token that had run out would have kept it shut.
      await dispatch(readOngoingSessionsAgain());
    });
  }, [socket, userId, dispatch]);
  // Events tell that a car charges, or no longer does. They may have come between the read of the lists and now.
  useEffect(() => {
    if (!userId) return;
    return socket?.onListening(() => {
      void dispatch(catchUpWithHomeChargers());
      void dispatch(readOngoingSessionsAgain());
    });
  }, [socket, userId, dispatch]);
  useOnForeground(() => {
    dispatch(outdateLocations());
    dispatch(api.util.invalidateTags(MISSED_WHILE_AWAY));
    void dispatch(BleInstallerChannelsService.rereadConfiguredCharger());
  });

  useEffect(() => {
    if (!socket || currentAppState !== APP_STATE_ACTIVE) return;
    if (userId) socket.disconnect();
    socket.connect();
    if (userId) dispatch(BroadcastUpdatesService.subscribeToPrivateChannels(userId));
    dispatch(BroadcastUpdatesService.subscribeToPublicChannels());
    dispatch(BleInstallerChannelsService.subscribeAllBleDevices());
  }, [socket, currentAppState, userId, dispatch]);
};
