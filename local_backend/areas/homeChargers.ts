import { mixed, number, object, string } from 'yup';
import type { PersonalChargePointUpdate, SmartChargingConfiguration } from '@/backend_client';
import type { Backend } from '../Backend';
import { forUser, type Answers } from '../http/Answers';
import { HERE } from '../http/HERE';
import { Page } from '../http/Page';
import { read } from '../http/read';
import { Refusal, refuseField } from '../http/Refusal';
import { LATEST_FIRMWARE, reboot, unlockConnector, updateFirmware } from '../lives/homeCharger';
import { acceptShare, claimCharger, endShare, giveUpCharger, requestShare } from '../lives/homeSharing';
import { chargerFor, evseFor, readersOf, usersOf } from '../world/chargerFor';
import { findCharger, found, isRunning } from '../world/find';
import type { HomeCharger, Share } from '../world/HomeCharger';
import type { User } from '../world/User';
import { timezones } from '../seeds/timezones';
import { comeOnline } from '../lives/installer';

const settings = object({
  name: string(),
  timezone: string(),
  postcode: string(),
  location: mixed<NonNullable<PersonalChargePointUpdate['location']>>(),
  requires_authorization: mixed<boolean>(),
  light_intensity: number(),
  max_current_a: number().nullable(),
  min_charging_current: number().nullable(),
  enable_keep_awake: mixed<boolean>(),
  track_electricity_cost: mixed<NonNullable<PersonalChargePointUpdate['track_electricity_cost']>>(),
});

/** The app sends the PIN as a number, without its leading zeros. */
const pin = string().transform((digits: string | undefined) => digits?.padStart(4, '0'));

const special = object({
  connector_lock: mixed<boolean>(),
  old_pin: pin,
  new_pin: pin,
  smart_charging: mixed<SmartChargingConfiguration>(),
  dynamic_rates_integration_id: number(),
});

const shareLink = object({ sharingCode: string().required(), timestamp: number().required() });

/** A charger that this user owns or was given a share of. */
const chargerOf = ({ world }: Backend, user: User, id: string | undefined): HomeCharger => {
  const charger = world.chargers.get(Number(id));
  return found(charger && usersOf(charger).includes(user.profile.id) ? charger : undefined);
};

const ownCharger = (backend: Backend, user: User, id: string | undefined): HomeCharger => {
  const charger = chargerOf(backend, user, id);
  return found(charger.ownerId === user.profile.id ? charger : undefined);
};

const shareOf = ({ shares }: HomeCharger, id: string | undefined): Share =>
  found(shares.find(({ record }) => String(record.id) === id));

/** German and British postcodes. */
const POSTCODE = /^(\d{5}|[A-Z]{1,2}\d[A-Z\d]? ?\d[A-Z]{2})$/i;

const refusePostcode = (postcode: string | undefined): void => {
  if (postcode !== undefined && !POSTCODE.test(postcode.trim())) {
    throw new Refusal(422, 'There are no prices for this postcode.', { errors: { postcode: ['Unknown postcode.'] } });
  }
};

const savePhoto = async ({ world }: Backend, charger: HomeCharger, form: FormData): Promise<void> => {
  const photo = form.get('photo');
  if (!(photo instanceof Blob)) throw refuseField('photo', 'Please choose a photo.');
  const name = `charger-${charger.id}-${world.nextId()}.jpg`;
  world.files.set(name, new Page(Buffer.from(await photo.arrayBuffer()), photo.type || 'image/jpeg'));
  charger.record.photo = `${HERE}/files/${name}`;
};

const changeSettings = (charger: HomeCharger, body: unknown): void => {
  const { record } = charger;
  const { connector_lock, old_pin, new_pin, smart_charging, dynamic_rates_integration_id } = read(special, body);
  const change = read(settings, body);
  if (connector_lock !== undefined) {
    if (!record.is_connector_lock_supported) throw new Refusal(503, 'This charger has no lock.');
    if (charger.session && isRunning(charger.session)) throw new Refusal(423, 'A car is charging.');
    record.connector_lock = connector_lock;
  }
  if (new_pin !== undefined) {
    if (old_pin !== charger.pin) throw refuseField('old_pin', 'This is not the present PIN.');
    charger.pin = new_pin;
  }
  refusePostcode(change.postcode);
  // Switching smart charging on or off keeps its mode.
  if (smart_charging?.mode) record.smart_charging = { ...smart_charging, dynamic_rates_integration_id };
  else if (smart_charging) record.smart_charging = { ...record.smart_charging, ...smart_charging };
  Object.assign(record, change);
};

export const homeChargersArea = {
  getPersonalChargePoints: forUser(({ user }, { world }) => {
    const userId = user.profile.id;
    const chargers = [...world.chargers.values()].filter((charger) => readersOf(charger).includes(userId));
    return chargers.map((charger) => chargerFor(world, charger, userId));
  }),
  createPersonalChargePoints: forUser(({ body, user }, backend) => {
    const form = object({ id: string().required(), pin: string().required(), confirm: mixed<boolean>() });
    const { id, ...proof } = read(form, body);
    const charger = found(findCharger(backend.world, id));
    claimCharger(backend, user, charger, proof);
    return chargerFor(backend.world, charger, user.profile.id);
  }),
  getPersonalChargePointByEvseIdentifierExists: forUser(({ path }, { world }) => ({
    exists: findCharger(world, path['evse_identifier'] ?? '') !== undefined,
  })),
  getPersonalChargePointByChargePointId: forUser(({ path, user }, backend) =>
    chargerFor(backend.world, chargerOf(backend, user, path['charge_point_id']), user.profile.id),
  ),
  getPersonalChargePointEvseByEvseIdentifier: forUser(({ path, user }, { world }) => {
    const charger = found(findCharger(world, path['evse_identifier'] ?? ''));
    return found(evseFor(world, charger, user.profile.id)[0]);
  }),

  updatePersonalChargePoint: forUser(async ({ path, body, user }, backend) => {
    const charger = ownCharger(backend, user, path['charge_point_id']);
    if (body instanceof FormData) await savePhoto(backend, charger, body);
    else changeSettings(charger, body);
    return chargerFor(backend.world, charger, user.profile.id);
  }),
  optionsPersonalChargePoint: forUser(({ path, body, user }, backend) => {
    ownCharger(backend, user, path['charge_point_id']);
    const { postcode } = read(object({ postcode: string().required() }), body);
    refusePostcode(postcode);
  }),

  deletePersonalChargePoint: forUser(({ path, user }, backend) => {
    const charger = chargerOf(backend, user, path['charge_point_id']);
    if (charger.session && isRunning(charger.session)) throw new Refusal(423, 'A car is charging.');
    const share = charger.shares.find(({ userId }) => userId === user.profile.id);
    if (share) endShare(backend, charger, share);
    else giveUpCharger(backend, charger);
  }),

  createPersonalChargePointReboot: forUser(({ path, user }, backend) => {
    const charger = ownCharger(backend, user, path['charge_point_id']);
    reboot(backend, charger);
    return chargerFor(backend.world, charger, user.profile.id);
  }),
  createPersonalChargePointBleProvisioning: forUser(({ path, user }, backend) => {
    const charger = ownCharger(backend, user, path['charge_point_id']);
    const { record } = charger;
    if (record.ble_provisioning_settings) record.ble_provisioning_settings.provisioning_timestamp = backend.clock.iso();
    comeOnline(backend, charger);
  }),
  getPersonalChargePointByChargePointIdSecurityEventByType: forUser(({ path, user }, backend) =>
    ownCharger(backend, user, path['charge_point_id']).tamperings.map((timestamp) => ({ timestamp })),
  ),

  getPersonalChargePointByChargePointIdFirmwareUpdateCheck: forUser(({ path, user }, backend) => {
    const { record } = ownCharger(backend, user, path['charge_point_id']);
    if (record.firmware_version === LATEST_FIRMWARE) throw new Refusal(404, 'The firmware is up to date.');
  }),
  createPersonalChargePointFirmwareUpdates: forUser(({ path, user }, backend) =>
    updateFirmware(backend, ownCharger(backend, user, path['charge_point_id'])),
  ),

  getPersonalChargePointByChargePointIdShares: forUser(({ path, user }, backend) =>
    ownCharger(backend, user, path['charge_point_id']).shares.map(({ record }) => record),
  ),
  deletePersonalChargePointShare: forUser(({ path, user }, backend) => {
    const charger = ownCharger(backend, user, path['charge_point_id']);
    endShare(backend, charger, shareOf(charger, path['share_id']));
  }),
  createPersonalChargePointShareAccept: forUser(({ path, user }, backend) => {
    const charger = ownCharger(backend, user, path['charge_point_id']);
    const share = shareOf(charger, path['share_id']);
    acceptShare(backend, charger, share);
    return share.record;
  }),
  createPersonalChargePointShareRequestShare: forUser(({ body, user }, backend) =>
    requestShare(backend, user, read(shareLink, body)),
  ),

  createPersonalChargePointUnlockConnectorWithEvseId: forUser(({ path, user }, backend) =>
    unlockConnector(backend, chargerOf(backend, user, path['charge_point_id']), user.profile.id),
  ),

  getTimezones: forUser((_, { clock }) => timezones(clock.now())),
} satisfies Partial<Answers>;
