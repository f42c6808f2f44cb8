/*
 * Describes the browser as a device, once, when the module loads: the id comes from local storage,
 * the model from the user agent.
 */
import type { DeviceDescription } from './types';

const ID_NAME = 'device.id';

/**
 * Padding keeps the length at 32 characters: the byte 7 becomes "07", not "7".
 */
const madeId = (): string =>
  Array.from(globalThis.crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );

/** Where a browser blocks storage, and in Node, each run is another device. */
const deviceId = (): string => {
  try {
    // Node has no `window`, so this line throws there and the catch answers.
    const { localStorage } = globalThis.window;
    const id = localStorage.getItem(ID_NAME) ?? madeId();
    localStorage.setItem(ID_NAME, id);
    return id;
  } catch {
    return madeId();
  }
};

const agent = globalThis.navigator?.userAgent ?? '';

export const device: DeviceDescription = {
  id: deviceId(),
  hardware: 'browser',
  manufacturer: '',
  model: /(Edg|Firefox|Chrome|Safari)\/[\d]+/.exec(agent)?.[0] ?? 'browser',
  appId: null,
  appVersion: null,
  appBuild: null,
};
