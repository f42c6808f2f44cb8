/*
 * Lets an installer find home chargers by BLE name, check a PIN, change a charger's settings and
 * have its clamp read. Discovery needs no PIN and answers with the public view. The other calls
 * pass through unlocked, which takes the PIN from the body, and they answer with the full view.
 * They work on the charger object held in the world, so a change is there for later calls at once.
 */
import { array, mixed, number, object, string } from 'yup';
import type { InstallerChargePoint, InstallerChargePointUpdate } from '@/backend_client';
import type { Backend } from '../Backend';
import type { Answers } from '../http/Answers';
import { read } from '../http/read';
import { Refusal } from '../http/Refusal';
import { tellUsers } from '../lives/homeCharger';
import { readClamp, tellInstallers } from '../lives/installer';
import { found } from '../world/find';
import type { HomeCharger } from '../world/HomeCharger';
import { installerView, publicInstallerView } from '../world/installerView';

const change = object({
  requires_authorization: mixed<boolean>(),
  light_intensity: number(),
  max_current_a: number().nullable(),
  min_charging_current: number().nullable(),
  enable_keep_awake: mixed<boolean>(),
});

/** Installers don't sign in: the charger's PIN protects it. */
const unlocked = ({ world }: Backend, id: number, body: unknown): HomeCharger => {
  const charger = found(world.chargers.get(id));
  if (read(object({ pin: string().required() }), body).pin !== charger.pin) {
    throw new Refusal(403, 'This PIN is not right.');
  }
  return charger;
};

export const installerArea = {
  createBleInstallerDiscover: ({ body }, { world }): InstallerChargePoint[] => {
    const { data } = read(object({ data: array(string().required()).required() }), body);
    // Only the names that were sent are put in upper case, so a charger is found only if its
    // stored bleName is in upper case too.
    const names = data.map((name) => name.toUpperCase());
    return [...world.chargers.values()].filter(({ bleName }) => names.includes(bleName)).map(publicInstallerView);
  },

  createBleInstallerVerifyPin: ({ body }, backend) =>
    installerView(unlocked(backend, read(object({ id: number().required() }), body).id, body)),

  updateBleInstallerChargePoint: ({ path, body }, backend) => {
    const charger = unlocked(backend, Number(path['id']), body);
    // The installation part is read apart from the other settings because it goes to
    // charger.installation, not to the record.
    const { ble_installer: installation } = read(
      object({ ble_installer: mixed<NonNullable<InstallerChargePointUpdate['ble_installer']>>() }),
      body,
    );
    Object.assign(charger.record, read(change, body));
    // The last source wins, so not_configured ends up false whatever the body says. Even an empty
    // ble_installer object marks the charger as configured.
    if (installation) Object.assign(charger.installation, installation, { not_configured: false });
    tellInstallers(backend, charger);
    tellUsers(backend, charger);
    return installerView(charger);
  },

  createBleInstallerChargePointRefresh: ({ path, body }, backend) => {
    const charger = unlocked(backend, Number(path['id']), body);
    // This runs before the view is built, so that the answer shows what the reading changed.
    readClamp(backend, charger);
    return installerView(charger);
  },
} satisfies Partial<Answers>;
