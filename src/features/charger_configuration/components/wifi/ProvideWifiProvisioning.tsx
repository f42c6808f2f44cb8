/*
 * Lets the user pick a Wi-Fi network or type its name, then sends name and password to the charger
 * over the link. `ssid` decides the view: null shows the list, a string shows the form. `stage`
 * goes from typing to applying and on to the outcome the link reports, and it drives the busy
 * state, the error message and the footnote. After a success an owner's charger is first reported
 * to the backend, then the link is closed and the page left.
 */
import { useLayoutEffect, useState } from 'react';

import { thisApp } from '@/app/backend/thisApp';
import type { TextKey } from '@/app/localisation/TextKey';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useLeave } from '@/app/routes/useLeave';
import type { ChargerId } from '@/backend_client';
import { Button, Input, Typography } from '@/design_system';
import { useSetBleProvisioningMutation } from '@/features/home_charging/data/PersonalChargingEndpoints';
import type { WifiNetwork } from '@/platform/bluetooth/types';
import { FormAlert } from '@/shared/forms/FormAlert';
import { useStableCallback } from '@/shared/stable_callback/useStableCallback';

import type { ChargerLink, ProvisioningOutcome } from '../../data/bluetooth/ChargerLink';
import { GlyphCircle } from '../bluetooth/GlyphCircle';
import { SettingsPage } from '../settings/SettingsPage';
import { WifiNetworkList } from './WifiNetworkList';

const TEXTS = 'ble-onboarding:wifi-connection';
/**
 * The apply button stays disabled below this length: 7 characters are too few, 8 will do.
 */
const SHORTEST_PASSWORD = 8;

type Stage = 'typing' | 'applying' | ProvisioningOutcome;

/**
 * A stage without an entry falls back to the footnote about the password.
 */
const FOOTNOTES: Partial<Record<Stage, TextKey>> = {
  applying: `${TEXTS}.apply-loading-footnote`,
  provisioned: `${TEXTS}.waiting-for-backend-connection`,
};

interface Props {
  personalChargerId: ChargerId;
  isBLE: boolean;
  link: ChargerLink;
  foundWifiNetworks: WifiNetwork[];
  scanWifiNetworks: () => Promise<void>;
  onConnectionLost: () => void;
}

/** The choice of a network, then its password. */
export const ProvideWifiProvisioning = ({
  personalChargerId,
  isBLE,
  link,
  foundWifiNetworks,
  scanWifiNetworks,
  onConnectionLost,
}: Props) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const leave = useLeave(() => navigation.popTo(isBLE ? 'BLEInstallerConfigurations' : 'PersonalCharging'));
  const [report] = useSetBleProvisioningMutation();
  // Null until the user picks a network or asks to type a name; `cancel` sets it back to null,
  // which returns to the list.
  const [ssid, setSsid] = useState<string | null>(null);
  const [password, setPassword] = useState('');
  const [stage, setStage] = useState<Stage>('typing');
  // Replaces the title "Scanning…".
  useLayoutEffect(() => navigation.setOptions({ title: t(`${TEXTS}.titles.choose`) }), [navigation, t]);

  // A lost connection doesn't disturb a user who types the password: that is sent over a new connection.
  const loseConnection = useStableCallback(() => {
    // A rescan that began in the list may fail after a network was chosen. A plain closure from
    // that earlier render would still see null here and throw the user back to the search.
    if (ssid === null) onConnectionLost();
  });
  if (ssid === null) {
    const choose = (chosen: string) => {
      setSsid(chosen);
      // `cancel` leaves the password in place, so it is cleared here: one typed for another
      // network doesn't carry over to this one.
      setPassword('');
    };
    return (
      <WifiNetworkList
        networks={foundWifiNetworks}
        onChoose={choose}
        onOther={() => setSsid('')}
        rescan={() => scanWifiNetworks().catch(loseConnection)}
      />
    );
  }

  const apply = async () => {
    setStage('applying');
    navigation.setOptions({ title: t(`${TEXTS}.titles.setup`) });
    const outcome = await link.provision(ssid, password);
    setStage(outcome);
    // On a failure the form stays open with the name and password as typed, so the user can
    // correct them and apply again.
    if (outcome !== 'provisioned') return;
    // Only the owner's way reports to the backend. The mutation's promise resolves even when the
    // request fails, so the steps below run either way.
    if (!isBLE) await report(personalChargerId);
    // Closed at once; `leave` may have to wait until the owner comes back from another tab.
    link.close();
    leave();
  };
  // The stage is reset along with the network, or the next network's form would open with the
  // error of this one.
  const cancel = () => {
    setSsid(null);
    setStage('typing');
  };
  // 'provisioned' counts as busy too: the fields and buttons stay locked while the report is sent
  // and until the page is left.
  const isBusy = stage === 'applying' || stage === 'provisioned';
  // Looked up by stage, so while the user types or the charger applies the settings there is no
  // message.
  const failures: Partial<Record<Stage, string>> = {
    'wrong-credentials': t(`${TEXTS}.incorrect-wifi-error`, { networkName: ssid }),
    failed: t('common:generic-error.message'),
  };
  // Else the device takes this for a sign-in: it fills in the account's password, or replaces that by this one.
  const field = { autoCapitalize: 'none', autoComplete: 'off', autoCorrect: false, disabled: isBusy } as const;

  return (
    <SettingsPage>
      <GlyphCircle icon="wifi-high" share={0.5} />
      <Typography textAlign="center">
        {ssid ? t(`${TEXTS}.enter-password-for-selected-ssid`, { ssid }) : t(`${TEXTS}.enter-ssid-manually`)}
      </Typography>
      <Input
        {...field}
        label={t(`${TEXTS}.network-ssid-label`)}
        placeholder={t(`${TEXTS}.network-ssid-label`)}
        value={ssid}
        onChangeText={setSsid}
      />
      <Input
        {...field}
        label={t(`${TEXTS}.network-password-label`)}
        placeholder={t(`${TEXTS}.network-password-hint`)}
        secureTextEntry
        value={password}
        onChangeText={setPassword}
      />
      <FormAlert message={failures[stage]} />
      <Button disabled={!ssid || password.length < SHORTEST_PASSWORD} isLoading={isBusy} onPress={apply}>
        {t(`${TEXTS}.apply-button`)}
      </Button>
      <Button type="secondary" disabled={isBusy} onPress={cancel}>
        {t('message:cancel')}
      </Button>
      <Typography type="bodySmall" textAlign="center">
        {t(FOOTNOTES[stage] ?? `${TEXTS}.password-footnote`, { appName: thisApp.name })}
      </Typography>
    </SettingsPage>
  );
};
