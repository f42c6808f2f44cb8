/*
 * Decides where a press on an EVSE leads. The user's own running session there comes first;
 * otherwise shouldTrigger chooses between the operator's web app and the start screen. Each
 * destination gets the same location and EVSE ids.
 */
import { navigateTo } from '@/app/routes/navigateTo';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppSelector } from '@/app/state/hooks';
import {
  type ChargingSession,
  EmbeddedWebAppTrigger,
  type EvseDetails,
  EVSEStatusEnum,
  type LocationId,
  SessionStatusEnum,
} from '@/backend_client';
import { hasActiveRunningSession } from '@/features/active_session/data/rules/sessionRules';
import { selectUserLanguage, selectUserTheme } from '@/features/app_settings/data/settingsSlice';
import { isEvseOccupiedByCurrentUser } from '@/features/locations/data/evseRules';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';
import { useEmbeddedWebApp } from '@/shared/web_pages/useEmbeddedWebApp';

/** Leads from an EVSE's card to the user's session there, to the operator's web app, or to the start screen. */
export const useEvsePress = (locationId: LocationId) => {
  const navigation = useAppNavigation();
  const { shouldTrigger, trigger, isLoading } = useEmbeddedWebApp();
  const appLanguage = useAppSelector(selectUserLanguage);
  const appTheme = useAppSelector(selectUserTheme);

  const press = useStableCallback((evse: EvseDetails, session: ChargingSession | undefined) => {
    const at = { locationId, evseId: evse.id };
    // A session with the status Unknown doesn't count as running here, whatever
    // hasActiveRunningSession says of it.
    const isRunning = hasActiveRunningSession(session?.status) && session?.status !== SessionStatusEnum.Unknown;
    // All three conditions must hold. If the session runs but the EVSE doesn't report Charging,
    // the press is treated like one on any other EVSE.
    const isOwn =
      isRunning &&
      evse.status === EVSEStatusEnum.Charging &&
      isEvseOccupiedByCurrentUser(session?.evseId, evse.identifier);
    if (isOwn) navigateTo('ActiveSession', at);
    else if (!shouldTrigger(EmbeddedWebAppTrigger.OnEvseSelected)) navigation.navigate('StartChargingSession', at);
    else
      void trigger(EmbeddedWebAppTrigger.OnEvseSelected, {
        ...at,
        appLanguage,
        appTheme,
        holderName: 'PublicChargingStack',
      });
  });
  // This follows the web app's loading; the two navigations don't set it.
  return { press, isOpening: isLoading };
};
