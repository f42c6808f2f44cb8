import { useRef } from 'react';

import { answerOf } from '@/app/cache/answerOf';
import { navigateTo } from '@/app/routes/navigateTo';
import { openStart } from '@/app/routes/openStart';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { EmbeddedWebAppTrigger, type EvseId, type EvseLookupResult, type LocationId } from '@/backend_client';
import { openSignIn } from '@/features/active_session/data/ongoing/openSignIn';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { setFocusPersonalChargerId } from '@/features/home_charging/data/personalChargingSlice';
import { useLazyGetLocationByEvseIdentifierQuery } from '@/features/locations/data/record/LocationEndpoints';
import { setLocations } from '@/features/locations/data/record/locationsSlice';
import { mapToLocationsObj } from '@/features/locations/data/record/mapToLocationsObj';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { asError } from '@/platform/crash_reports/asError';
import { crashReporter } from '@/platform/crash_reports/crashReporter';
import { triggerFeedback } from '@/platform/haptics/triggerFeedback';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';
import { useEmbeddedWebApp } from '@/shared/web_pages/useEmbeddedWebApp';

import { readLookup } from '../../data/charger_code/readLookup';

export type AfterScan = 'StartChargingSession' | 'ReadRfIdTag';

/** The statuses that mean "unknown code". Any other failure says nothing about the code. */
const NOT_KNOWN = new Set<number | undefined>([400, 403, 404, 422]);

/** Finds the charger that a code names, and leads there. */
export const useChargerLookup = (onSuccessNavToScreen: AfterScan) => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const operatorCountry = useAppSelector(selectOperatorCountry);
  const webApp = useEmbeddedWebApp();
  const [request, { isFetching }] = useLazyGetLocationByEvseIdentifierQuery();
  const latestTurn = useRef(0);
  const takeTurn = () => (latestTurn.current += 1);
  // Nothing opens for a user who has gone elsewhere, or has looked up another charger since.
  useFocusCallbacks({ onBlur: takeTurn });
  const isForCard = onSuccessNavToScreen === 'ReadRfIdTag';
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const hasHomeCharging = Boolean(useSettings().features?.personalCharging?.isEnabled);

  /** Only an account can be let in at somebody's home. Who must first stop their car is told once: the camera closes. */
  const askForAccount = () => {
    navigateTo('PublicCharging');
    dispatch(openSignIn());
  };

  const openHome = (
    { status, asset }: NonNullable<EvseLookupResult['personalChargePoint']>,
    personalIdentifier: string,
  ) => {
    if (isForCard) navigation.navigate('ReadRfIdTag', { isPersonal: true, personalIdentifier });
    else if (status !== 'own')
      navigation.navigate('VerifyPin', { assetId: String(asset.id), assetName: String(asset.name) });
    else {
      navigateTo('PersonalCharging');
      dispatch(setFocusPersonalChargerId(Number(asset.id)));
    }
  };

  const openPublic = async (place: { locationId: LocationId; evseId: EvseId }) => {
    triggerFeedback('impactMedium');
    const moment = EmbeddedWebAppTrigger.OnEvseSelected;
    if (webApp.shouldTrigger(moment)) return webApp.trigger(moment, { ...place, holderName: 'PublicChargingStack' });
    if (isForCard) navigation.navigate('ReadRfIdTag', { isPersonal: false, ...place });
    else openStart(place);
  };

  const leadTo = async (evseIdentifier: string): Promise<'done' | 'unknown' | 'failed'> => {
    const turn = takeTurn();
    const { data: answer, error } = await request({ evseIdentifier, operatorCountry });
    if (turn !== latestTurn.current) return 'done';
    if (error || !answer) return NOT_KNOWN.has(answerOf(error).status) ? 'unknown' : 'failed';
    const found = readLookup(answer, evseIdentifier);
    if (!found || (found.home && !hasHomeCharging && !isForCard)) return 'unknown';
    if (found.home && !isSignedIn) askForAccount();
    else if (found.home) openHome(found.home, found.identifier);
    else {
      const { locationsObj: locations, tariffsObj: tariffs } = mapToLocationsObj(answer);
      dispatch(setLocations({ locations, tariffs }));
      await openPublic(found.place);
    }
    return 'done';
  };

  const lookUp = (evseIdentifier: string) =>
    leadTo(evseIdentifier).catch((error: unknown) => {
      crashReporter.report(asError(error));
      return 'failed' as const;
    });
  return { lookUp, askForAccount, isBusy: isFetching || webApp.isLoading };
};
