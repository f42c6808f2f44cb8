import type { Tariff } from '@/backend_client';

import { calculateIdleFees, type IdleFees, type IdlingSession } from '../../data/rules/idleFees';
import { useSessionPrice } from '../useSessionPrice';

/** The idle fees of a session at its tariff, for `SessionIdleFeesWarnings`. */
export const useCalculateIdleFeeFields = (
  session: IdlingSession | null | undefined,
  tariff: Tariff | undefined,
): IdleFees => calculateIdleFees(session, tariff, useSessionPrice(session));
