import { getSocket } from '@/app/backend/mobileSdk';
import type { AppThunk } from '@/app/state/AppDispatch';
import { PrivateChannels, type Profile, PublicChannels } from '@/backend_client';

import { HomeChargingService } from './HomeChargingService';
import { listenTo } from './listenTo';
import { PrivateChannelsService } from './PrivateChannelsService';
import { PublicChannelsService } from './PublicChannelsService';

/** Joins the channels whose events keep the store current. Without a backend client there is nothing to join. */
export const BroadcastUpdatesService = {
  subscribeToPrivateChannels:
    (userId: Profile['id']): AppThunk =>
    (dispatch, getState) => {
      const channel = getSocket()?.subscribeToPrivateChannel(PrivateChannels.User, userId);
      if (channel) listenTo(channel, { ...PrivateChannelsService, ...HomeChargingService }, dispatch, getState);
    },

  subscribeToPublicChannels: (): AppThunk => (dispatch, getState) => {
    const channel = getSocket()?.subscribeToChannel(PublicChannels.Locations);
    if (channel) listenTo(channel, PublicChannelsService, dispatch, getState);
  },
};
