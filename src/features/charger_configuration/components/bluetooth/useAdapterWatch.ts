import { useEffect, useEffectEvent } from 'react';

import { requestAndroidPermissions } from '@/platform/bluetooth/requestAndroidPermissions';
import { BluetoothState } from '@/platform/bluetooth/types';
import { watchAdapter } from '@/platform/bluetooth/watchAdapter';

/** Tells whether Bluetooth is on: when it is first known, and at each of the adapter's updates. */
export const useAdapterWatch = (onUpdate: (isOn: boolean) => void): void => {
  const update = useEffectEvent(onUpdate);
  useEffect(() => {
    void requestAndroidPermissions();
    return watchAdapter((state) => update(state === BluetoothState.On));
  }, []);
};
