import { navigateIn } from '@/app/routes/navigateTo';
import type { ChargingSession } from '@/backend_client';

/** Opens a session's summary in the tab where it was charged. */
export const openSummary = ({ id: sessionId, isPersonal }: Pick<ChargingSession, 'id' | 'isPersonal'>): void =>
  isPersonal
    ? navigateIn('PersonalChargingStack', 'PersonalCharginSessionSummary', { sessionId, isHistory: true })
    : navigateIn('PublicChargingStack', 'SessionSummary', { sessionId });
