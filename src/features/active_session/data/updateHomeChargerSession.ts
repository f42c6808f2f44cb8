import type { Asked } from '@/app/cache/tell';
import type { ChargingSession } from '@/backend_client';
import { changeHomeChargers } from '@/features/home_charging/data/homeChargerCache';
import { evseMatcher } from '@/features/locations/data/record/evseMatcher';

import { isSessionOver } from './ongoing/sessionStage';

/**
 * Puts a home session into its charger's record; home sessions are never in the list of running ones. News of an ended
 * session, such as a late payment, don't replace another session, and no news undo an end. `asked` holds the turn of
 * the request; events have none.
 */
export const updateHomeChargerSession = (session: ChargingSession, asked?: Asked) =>
  changeHomeChargers((chargers) => {
    const evse = chargers.map(({ evses }) => evses[0]).find((first) => evseMatcher(first, session.evseId));
    const known = evse?.session?.id === session.id ? evse.session : undefined;
    if (evse && (isSessionOver(session) ? known : !known || !isSessionOver(known))) evse.session = session;
  }, asked);
