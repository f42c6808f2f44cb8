import { evseMatcher } from '@/app/state/evseMatcher';
import type { AppThunk } from '@/app/state/AppDispatch';
import type { ChargingSession } from '@/backend_client';
import { PersonalChargingReads } from '@/features/home_charging/data/PersonalChargingReads';

/** A home session stands at its charger, never among the running ones. */
export const updateHomeChargerSession =
  (session: ChargingSession, mayInsert = true): AppThunk =>
  (dispatch) => {
    dispatch(
      PersonalChargingReads.util.updateQueryData('getPersonalChargePoints', undefined, (chargers) => {
        const evse = chargers.map(({ evses }) => evses[0]).find((first) => evseMatcher(first, session.evseId));
        if (evse && (mayInsert || evse.session?.id === session.id)) evse.session = session;
      }),
    );
  };
