import type { ChargingSession, SessionId } from '@/backend_client';
import { keepUnitsWithNumbers } from '@/design_system/components/typography/keepUnitsWithNumbers';

import { useLive } from '../../data/ongoing/useSessionAt';

interface Props {
  sessionId: SessionId;
  write: (session: ChargingSession) => string;
}

/** Bare words about a running session: new ones draw nothing else again. */
export const LiveText = ({ sessionId, write }: Props) =>
  keepUnitsWithNumbers(useLive(sessionId, (session) => (session ? write(session) : '')));
