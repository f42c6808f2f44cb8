import { evseMatcher } from '@/app/state/evseMatcher';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { ChargingSession } from '@/backend_client';
import { PersonalChargingReads } from '@/features/home_charging/data/PersonalChargingReads';

import { isSessionOver } from './ongoing/weighNews';

/**
 * A home session stands at its charger, never among the running ones. News of one that is over, as when it is paid days
 * later, doesn't take the place of another.
 */
export const updateHomeChargerSession =
  (session: ChargingSession): AppThunk =>
  (dispatch) => {
    dispatch(
      PersonalChargingReads.util.updateQueryData('getPersonalChargePoints', undefined, (chargers) => {
        const evse = chargers.map(({ evses }) => evses[0]).find((first) => evseMatcher(first, session.evseId));
        if (evse && (!isSessionOver(session) || evse.session?.id === session.id)) evse.session = session;
      }),
    );
  };
