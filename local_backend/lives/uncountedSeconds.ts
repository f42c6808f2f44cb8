import type { Backend } from '../Backend';
import type { Session } from '../world/Session';

/** As much as a tick and a stop after it can leave: a test may have held the session for longer. */
const MOST = 15;

/** Seconds since the session's figures were last counted: a driver who stops early has charged in them, too. */
export const uncountedSeconds = ({ clock }: Backend, { countedAt }: Session): number =>
  countedAt === undefined ? 0 : Math.min(MOST, Math.round(((clock.now() - countedAt) / 1000) * clock.speed));
