/*
 * Builds two views of a home charger for whoever installs it. The public view is the base, and the
 * PIN holder's view adds settings and installation data to it. Both pick their fields one by one,
 * so a new field of the record stays hidden until it is named here.
 */
import type { InstallerChargePoint } from '@/backend_client';
import type { HomeCharger } from './HomeCharger';

/** What everybody near a charger may know of it. */
export const publicInstallerView = ({ id, record, bleName }: HomeCharger): InstallerChargePoint => ({
  id,
  name: record.name,
  photo: record.photo,
  status: record.status,
  bleName,
  evses: record.evses.map(({ identifier }) => ({
    identifier,
    maxPower: 22_000,
    currentType: 'ac',
    connectors: [{ name: 'Type 2', icon: 'type2' }],
  })),
});

/** What the charger's PIN gives access to. */
export const installerView = (charger: HomeCharger): InstallerChargePoint => {
  // `installation` lives on the charger, not in its record, and goes out as `ble_installer`. The
  // owner, the shares and the PIN itself appear in neither view.
  const { record, installation } = charger;
  return {
    ...publicInstallerView(charger),
    ble_provisioning_settings: record.ble_provisioning_settings,
    requires_authorization: record.requires_authorization,
    light_intensity: record.light_intensity,
    max_current_a: record.max_current_a,
    allowed_min_current_a: record.allowed_min_current_a,
    allowed_max_current_a: record.allowed_max_current_a,
    min_charging_current: record.min_charging_current,
    enable_keep_awake: record.enable_keep_awake,
    ble_installer: installation,
  };
};
