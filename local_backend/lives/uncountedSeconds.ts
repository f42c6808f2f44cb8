import type { Backend } from '../Backend';
import type { Session } from '../world/Session';

/** A tick and the stop after it; a test may have held the session for longer. */
const MOST = 15;

/** What a session has lived since its figures were last counted: who stops early has charged all the same. */
export const uncountedSeconds = ({ clock }: Backend, { countedAt }: Session): number =>
  countedAt === undefined ? 0 : Math.min(MOST, Math.round(((clock.now() - countedAt) / 1000) * clock.speed));
