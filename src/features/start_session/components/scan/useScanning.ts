import { useEffect, useState } from 'react';

import { navigateTo } from '@/app/routes/navigateTo';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppSelector } from '@/app/state/hooks';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { selectIsAuthenticated } from '@/features/auth/data/state/authenticationSlice';
import { useGetLocationRoamingQrPrefixesQuery } from '@/features/locations/data/record/LocationEndpoints';
import { useGetBrandSettingsQuery } from '@/features/operator_settings/data/SettingsEndpoints';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { triggerFeedback } from '@/platform/haptics/triggerFeedback';
import { vibrate } from '@/platform/haptics/vibrate';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';

import { readChargerCode } from '../../data/charger_code/readChargerCode';
import { type AfterScan, useChargerLookup } from './useChargerLookup';

const VIBRATION_MS = 500;
const PAUSE_MS = 1500;

/** What the driver is told: that nobody knows the entered id, or that the lookup has failed. */
type Failure = { enteredId: string } | 'failed';

/** Looks up codes from the camera, typed or in a link, one at a time. */
export const useScanning = (onSuccessNavToScreen: AfterScan) => {
  const { lookUp, askForAccount, isBusy } = useChargerLookup(onSuccessNavToScreen);
  const navigation = useAppNavigation();
  const settings = useSettings().features?.qrScanner;
  const { data: integrationPrefixes } = useGetLocationRoamingQrPrefixesQuery(undefined, {
    skip: !settings?.isRoamingQRCodePrefixesEnabled,
  });
  const { data: brand } = useGetBrandSettingsQuery();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const oneAtATime = useOneAtATime();
  const [failure, setFailure] = useState<Failure>();
  const [isPaused, setPaused] = useState(false);

  useEffect(() => {
    if (!isPaused) return;
    const timer = setTimeout(() => setPaused(false), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isPaused]);

  const fail = (what?: Failure) => {
    vibrate(VIBRATION_MS);
    setFailure(what);
  };

  const find = async (identifier: string, isEntered: boolean) => {
    setFailure(undefined);
    const outcome = await lookUp(identifier);
    if (outcome === 'failed') fail(outcome);
    else if (outcome === 'unknown') fail(isEntered ? { enteredId: identifier } : undefined);
    // The camera still sees the code, so it pauses.
    if (!isEntered) setPaused(true);
  };

  const handleCodeScanned = useStableCallback((text: string) => {
    if (isPaused || isBusy) return;
    const code = readChargerCode(text, { ...settings, ...brand, integrationPrefixes });
    if (code && 'evseIdentifier' in code) return void oneAtATime(() => find(code.evseIdentifier, false));
    setPaused(true);
    if (!code) fail();
    else if (!isSignedIn) askForAccount();
    else {
      triggerFeedback('impactMedium');
      // Closes the scanner: left open, it would cover the shared charger, and read its code again.
      if (navigation.getState()?.index) navigation.goBack();
      navigateTo('PersonalChargingRequestAccess', code.share);
    }
  });

  return {
    handleCodeScanned,
    enter: (text: string) => oneAtATime(() => find(text, true)),
    /** A link can't wait, so it replaces a lookup that is under way. */
    follow: (code: string) => find(code, true),
    failure,
    forgetFailure: () => setFailure(undefined),
    isBusy,
    isDisabled: isBusy || isPaused,
  };
};
