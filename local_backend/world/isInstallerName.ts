import type { World } from './World';

/** An installer may listen to a charger nearby, and to more of it with the charger's prefix and PIN. */
export const isInstallerName = ({ chargers }: World, name: string): boolean =>
  [...chargers.values()].some(({ bleName, pin, record }) => {
    const prefix = record.ble_provisioning_settings?.prefix;
    return name === bleName || (Boolean(prefix) && name === `${prefix}.${pin}`);
  });
