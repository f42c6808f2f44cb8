import type { Asked } from '@/app/cache/tell';
import type { ChargingSession } from '@/backend_client';
import { changeHomeChargers } from '@/features/home_charging/data/homeChargerCache';
import { evseMatcher } from '@/features/locations/data/record/evseMatcher';

import { isSessionOver } from './ongoing/sessionStage';

/**
 * A home session stands at its charger, never among the running ones. News of one that is over, as when it is paid days
 * later, doesn't take the place of another, and nothing undoes an end. An answer brings the turn at which it was asked
 * for; an event has none.
 */
export const updateHomeChargerSession = (session: ChargingSession, asked?: Asked) =>
  changeHomeChargers((chargers) => {
    const evse = chargers.map(({ evses }) => evses[0]).find((first) => evseMatcher(first, session.evseId));
    const known = evse?.session?.id === session.id ? evse.session : undefined;
    if (evse && (isSessionOver(session) ? known : !known || !isSessionOver(known))) evse.session = session;
  }, asked);
