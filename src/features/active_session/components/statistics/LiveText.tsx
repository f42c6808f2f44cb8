import type { ChargingSession, SessionId } from '@/backend_client';
import { keepUnitsWithNumbers } from '@/design_system/components/typography/keepUnitsWithNumbers';

import { useLive } from '../../data/ongoing/useSessionAt';

interface Props {
  sessionId: SessionId;
  write: (session: ChargingSession) => string;
}

/** A text about a running session, in a component of its own: when it changes, nothing else renders again. */
export const LiveText = ({ sessionId, write }: Props) =>
  keepUnitsWithNumbers(useLive(sessionId, (session) => (session ? write(session) : '')));
