import type { Backend } from '../Backend';
import type { HomeCharger } from '../world/HomeCharger';
import { installerView, publicInstallerView } from '../world/installerView';
import { tellUsers } from './homeCharger';

/** Tells those who see the charger over Bluetooth, and those who have unlocked it with its PIN. */
export const tellInstallers = ({ broadcast }: Backend, charger: HomeCharger): void => {
  const { bleName, pin, record } = charger;
  const payload = { chargePoint: publicInstallerView(charger) };
  broadcast.toInstaller(bleName, 'BleInstallerChargePointUnauthorizedChange', payload);
  const prefix = record.ble_provisioning_settings?.prefix;
  if (prefix) {
    broadcast.toInstaller(`${prefix}.${pin}`, 'BleInstallerChargePointChange', { chargePoint: installerView(charger) });
  }
};

/** The clamp round the mains cable measures what the house draws. */
export const readClamp = ({ clock }: Backend, { installation }: HomeCharger): void => {
  const value = installation.use_ctclamp ? 6 + Math.round((clock.now() / 1000) % 50) / 10 : undefined;
  installation.ctclamp_value = { value, timestamp: clock.iso().slice(0, 16).replace('T', ' ') };
};

/** Connects the charger, after it was given its Wi-Fi. */
export const comeOnline = (backend: Backend, charger: HomeCharger): void => {
  const { record, installation } = charger;
  record.status = 'available';
  installation.not_configured = false;
  if (record.evses[0]?.status === 'no_connection') record.evses[0].status = 'ready';
  tellUsers(backend, charger);
  tellInstallers(backend, charger);
};
