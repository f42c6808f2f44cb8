import type { World } from './World';

/** Whoever knows a charger's Bluetooth name may listen to it. For its settings they also need its PIN. */
export const isInstallerName = ({ chargers }: World, name: string): boolean =>
  [...chargers.values()].some(({ bleName, pin, record }) => {
    const prefix = record.ble_provisioning_settings?.prefix;
    return name === bleName || (Boolean(prefix) && name === `${prefix}.${pin}`);
  });
