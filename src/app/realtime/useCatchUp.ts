import { useCallback, useEffect, useRef } from 'react';

import { getSocket } from '@/app/backend/mobileSdk';
import { useAppDispatch } from '@/app/state/hooks';
import { useOnForeground } from '@/app/state/useOnForeground';
import { useOnNetworkBack } from '@/app/state/useOnNetworkBack';
import { userStay } from '@/app/state/userStay';
import type { Profile } from '@/backend_client';
import { useOwnedTimer } from '@/design_system/timers/useOwnedTimer';
import { readOngoingSessionsAgain } from '@/features/active_session/data/ongoing/activeSessionCache';
import { BleInstallerChannelsService } from '@/features/charger_configuration/data/BleInstallerChannelsService';
import { catchUpWithHomeChargers } from '@/features/home_charging/data/catchUpWithHomeChargers';
import { readLocationsAgain } from '@/features/locations/data/record/readLocationsAgain';

import { readUnheard } from './readUnheard';

/** Then it reads without waiting for events any longer: not every network lets them through. */
const LONGEST_WAIT = 3000;

/**
 * Reads again what may have changed while the app was away or offline. It first waits until events arrive again: later
 * changes are then heard, and nothing has to be read twice.
 */
export const useCatchUp = (userId: Profile['id'] | undefined): void => {
  const dispatch = useAppDispatch();
  // There is no socket until the app has started, which may take a second try.
  const socket = getSocket();
  const { start, cancel } = useOwnedTimer();
  const hasMissed = useRef(false);

  const catchUp = useCallback(() => {
    cancel();
    if (hasMissed.current) {
      void dispatch(readUnheard());
      dispatch(readLocationsAgain());
      void dispatch(BleInstallerChannelsService.rereadConfiguredCharger());
    }
    hasMissed.current = false;
    if (!userId) return;
    // Also after the start: a car may have begun to charge between the first read of these lists and now.
    void dispatch(catchUpWithHomeChargers());
    void dispatch(readOngoingSessionsAgain());
  }, [dispatch, userId, cancel]);

  const comeBack = () => {
    hasMissed.current = true;
    start(userStay.forThisUser(catchUp), LONGEST_WAIT);
  };
  useOnForeground(comeBack);
  useOnNetworkBack(comeBack);
  useEffect(
    () =>
      socket?.onListening((wasLost) => {
        hasMissed.current ||= wasLost;
        catchUp();
      }),
    [socket, catchUp],
  );
};
