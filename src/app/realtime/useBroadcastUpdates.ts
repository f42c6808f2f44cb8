import { useEffect } from 'react';

import { getSocket } from '@/app/backend/mobileSdk';
import { APP_STATE_ACTIVE, APP_STATE_BACKGROUND, APP_STATE_INACTIVE } from '@/app/state/genericAppState';
import { useAppDispatch } from '@/app/state/hooks';
import { useCurrentAppState } from '@/app/state/useCurrentAppState';
import type { Profile } from '@/backend_client';
import { BleInstallerChannelsService } from '@/features/charger_configuration/data/BleInstallerChannelsService';

import { BroadcastUpdatesService } from './BroadcastUpdatesService';
import { useCatchUp } from './useCatchUp';

/** Hears what the backend announces, to everyone and to this user, for as long as the app is in front. */
export const useBroadcastUpdates = (userId: Profile['id'] | undefined): void => {
  const dispatch = useAppDispatch();
  const { currentAppState } = useCurrentAppState();
  // There is no socket until the app has started, which may take a second try.
  const socket = getSocket();

  useEffect(() => {
    if (currentAppState === APP_STATE_INACTIVE || currentAppState === APP_STATE_BACKGROUND) socket?.disconnect();
  }, [socket, currentAppState]);

  // One user's events must not reach the next user.
  useEffect(() => () => socket?.leavePrivateChannel(), [socket, userId]);

  useCatchUp(userId);

  useEffect(() => {
    if (!socket || currentAppState !== APP_STATE_ACTIVE) return;
    if (userId) socket.disconnect();
    socket.connect();
    if (userId) dispatch(BroadcastUpdatesService.subscribeToPrivateChannels(userId));
    dispatch(BroadcastUpdatesService.subscribeToPublicChannels());
    dispatch(BleInstallerChannelsService.subscribeAllBleDevices());
  }, [socket, currentAppState, userId, dispatch]);
};
