import { navigateIn, navigateTo } from '@/app/routes/navigateTo';
import type { ChargingSession } from '@/backend_client';
import { usePersonalChargePoints } from '@/features/home_charging/data/usePersonalChargePoints';

/** Opens a session's summary in the tab where the car was charged. Without a tab for home charging, in the history. */
export const useOpenSummary = () => {
  const { shouldShowPersonalChargingTab } = usePersonalChargePoints(true);
  return ({ id: sessionId, isPersonal }: Pick<ChargingSession, 'id' | 'isPersonal'>): void => {
    if (!isPersonal) navigateIn('PublicChargingStack', 'SessionSummary', { sessionId });
    else if (!shouldShowPersonalChargingTab)
      navigateTo('PersonalCharginSessionSummary', { sessionId, isHistory: true });
    else navigateIn('PersonalChargingStack', 'PersonalCharginSessionSummary', { sessionId, isHistory: true });
  };
};
