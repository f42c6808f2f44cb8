/*
 * Runs the Bluetooth search for a charger and shows how far it has got. The adapter watch starts
 * an attempt when Bluetooth comes on and closes the link when it goes off; the scan-again button
 * starts further attempts. An attempt takes a fresh link from the parent, asks for permissions and
 * opens the link. It then either hands the link and its networks to the parent, or closes the link
 * and shows why it ended.
 */
import { useRef, useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { insistOnAndroidPermissions, requestAndroidPermissions } from '@/platform/bluetooth/requestAndroidPermissions';
import type { WifiNetwork } from '@/platform/bluetooth/types';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { BLEScreenState, titlesMap } from '../../data/bluetooth/bleScreenStates';
import type { ChargerLink } from '../../data/bluetooth/ChargerLink';
import { BluetoothStateView } from '../bluetooth/BluetoothStateView';
import { useAdapterWatch } from '../bluetooth/useAdapterWatch';

interface Props {
  /** Closes the last link and makes another; `undefined` for a charger that has no name to look for. */
  newLink: () => ChargerLink | undefined;
  onConnected: (link: ChargerLink, networks: WifiNetwork[]) => void;
}

/** Finds the charger as soon as Bluetooth is on. */
export const ConnectViaBluetooth = ({ newLink, onConnected }: Props) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [state, setState] = useState<BLEScreenState>(BLEScreenState.NOT_ENABLED);
  // A ref and not state, as the adapter callback and the guard below need the current link at
  // once, without a render in between.
  const running = useRef<ChargerLink>(undefined);
  const show = (next: BLEScreenState) => {
    navigation.setOptions({ title: t(titlesMap[next]) });
    setState(next);
  };

  const findAndConnect = async (askForPermissions: () => Promise<unknown> = requestAndroidPermissions) => {
    // A start while the last link is still open or opening does nothing, so two attempts never run
    // side by side.
    if (running.current && !running.current.isClosed) return;
    const link = (running.current = newLink());
    if (!link) return show(BLEScreenState.NOT_FOUND);
    show(BLEScreenState.SCANNING);
    // A search that begins under the system's dialog would fail.
    await askForPermissions();
    const found = await link.open().catch(() => 'failed' as const);
    // Someone closed the link during the wait, for instance because Bluetooth went off. A result
    // shown now would overwrite NOT_ENABLED.
    if (link.isClosed) return;
    if (Array.isArray(found)) return onConnected(link, found);
    link.close();
    // Arrays were dealt with above. What is left is 'failed', which is truthy and stands for an
    // `open` that threw, or a falsy result for a charger that wasn't found.
    show(found ? BLEScreenState.ERROR_CONNECTING : BLEScreenState.NOT_FOUND);
  };
  useAdapterWatch((isOn) => {
    if (isOn) return void findAndConnect();
    running.current?.close();
    show(BLEScreenState.NOT_ENABLED);
  });

  return (
    <ScreenContainerScrollView>
      <BluetoothStateView state={state} onScanAgain={() => findAndConnect(insistOnAndroidPermissions)} />
    </ScreenContainerScrollView>
  );
};
