import { useEffect, useRef, useState } from 'react';

import { useAppDispatch } from '@/app/state/hooks';
import { provisioningClient } from '@/platform/bluetooth/provisioningClient';

import { BleInstallerChannelsService } from '../../data/BleInstallerChannelsService';
import { useDiscoverMutation } from '../../data/BLEInstallerEndpoints';

const CHARGER_NAME = /^[0-9a-f]{22}$/i;

/** Looks for chargers nearby and has the backend describe them. The list stays as it is unless some are found. */
export const useDiscovery = () => {
  const dispatch = useAppDispatch();
  const [describe] = useDiscoverMutation();
  const [state, setState] = useState<'idle' | 'searching' | 'nothing-found' | 'failed'>('idle');
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);

  const find = async (signal: AbortSignal) => {
    const names = (await provisioningClient.search('', signal))
      .map(({ name }) => name)
      .filter((name) => CHARGER_NAME.test(name));
    if (signal.aborted || names.length === 0) return 'nothing-found';
    const chargers = await describe(names).unwrap();
    if (!signal.aborted) dispatch(BleInstallerChannelsService.setBleDevices(chargers));
    return chargers.length > 0 ? 'idle' : 'nothing-found';
  };
  const stop = () => {
    running.current?.abort();
    setState((before) => (before === 'searching' ? 'idle' : before));
  };
  const discover = async () => {
    stop();
    const { signal } = (running.current = new AbortController());
    setState('searching');
    const outcome = await find(signal).catch(() => 'failed' as const);
    if (!signal.aborted) setState(outcome);
  };
  return { state, discover, stop };
};
