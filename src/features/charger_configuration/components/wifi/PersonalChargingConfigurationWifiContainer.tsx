/*
 * Owns the Bluetooth link and switches between two steps: the search while `connected` is empty,
 * the Wi-Fi form once it is set. What the link needs to know comes from the charger the installer
 * holds or from the owner's own one, depending on `isBLE`. A lost connection clears `connected`,
 * which brings back the search, and that asks for a new link.
 */
import { useEffect, useRef, useState } from 'react';

import { useAppSelector } from '@/app/state/hooks';
import type { ChargerId } from '@/backend_client';
import { provisioningClient } from '@/platform/bluetooth/provisioningClient';
import type { WifiNetwork } from '@/platform/bluetooth/types';
import { operatingSystem } from '@/platform/device/operatingSystem';

import { selectChargerBeingConfigured } from '../../data/bleInstallerSlice';
import { ChargerLink } from '../../data/bluetooth/ChargerLink';
import { useHomeCharger } from '../settings/useHomeCharger';
import { ConnectViaBluetooth } from './ConnectViaBluetooth';
import { ProvideWifiProvisioning } from './ProvideWifiProvisioning';

interface Props {
  personalChargerId: ChargerId;
  /** Whether an installer has opened this page, not the owner. */
  isBLE?: boolean;
}

/** Gives a charger its Wi-Fi over Bluetooth. The pairing secret is no parameter of the route, which would keep it. */
export const PersonalChargingConfigurationWifiContainer = ({ personalChargerId, isBLE = false }: Props) => {
  const held = useAppSelector(selectChargerBeingConfigured);
  const own = useHomeCharger(personalChargerId);
  // Without a charger or its settings `prefix` is undefined, and `newLink` then makes no link.
  const { prefix, pop = null } = (isBLE ? held : own)?.ble_provisioning_settings ?? {};
  const [connected, setConnected] = useState<{ link: ChargerLink; networks: WifiNetwork[] }>();

  // One link at a time; the last one ends with the screen.
  const latest = useRef<ChargerLink>(undefined);
  // The ref is read at unmount, not at the first render, so the link that was made last is the one
  // that gets closed.
  useEffect(() => () => latest.current?.close(), []);
  const newLink = () => {
    // Comes before the check of the prefix, so the old link ends even where no new one can be
    // made.
    latest.current?.close();
    if (!prefix) return undefined;
    latest.current = new ChargerLink({
      client: provisioningClient,
      isAndroid: operatingSystem === 'android',
      prefix,
      pop,
    });
    return latest.current;
  };

  if (!connected)
    return <ConnectViaBluetooth newLink={newLink} onConnected={(link, networks) => setConnected({ link, networks })} />;
  const { link } = connected;
  const scanWifiNetworks = async () => {
    const networks = await link.rescan();
    // An empty scan keeps the list that is already shown. A rejected one passes through to the
    // caller, which treats it as a lost connection.
    if (networks.length > 0) setConnected({ link, networks });
  };
  return (
    <ProvideWifiProvisioning
      {...{ personalChargerId, isBLE, link, scanWifiNetworks }}
      foundWifiNetworks={connected.networks}
      onConnectionLost={() => setConnected(undefined)}
    />
  );
};
