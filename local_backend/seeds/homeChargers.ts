import type { AllowedSmartChargingMode, PersonalChargePoint } from '@/backend_client';
import { HERE } from '../http/HERE';
import type { HomeCharger } from '../world/HomeCharger';
import { ANNA, BEN, CARLA, DORA, RITA } from './drivers';

const modes: AllowedSmartChargingMode[] = [
  { mode: 'schedule', defaults: { start_time: '22:00', end_time: '06:00' } },
  {
    mode: 'solar',
    defaults: {
      use_solar: true,
      max_current_from_grid_a: '6',
      solar_stable_time_sec: '120',
      use_all_generated_solar: 2,
    },
  },
  {
    mode: 'nord-pool-dayahead-prices',
    defaults: {
      location: 'DE-LU',
      locations: [
        { key: 'DE-LU', label: 'Germany and Luxembourg' },
        { key: 'DK1', label: 'Western Denmark' },
      ],
      target_charge: { min_kwh: 10, departure_time: '07:00' },
    },
  },
  {
    mode: 'agile-octopus',
    defaults: { max_price: 0.2 },
    dynamic_tariffs: [
      { key: 7, label: 'Half-hourly prices' },
      { key: 9, label: 'Half-hourly prices, capped' },
    ],
  },
  { mode: 'octopus-go', off_peak_tariffs: [{ key: 12, label: 'Five night hours' }] },
];

interface Seed {
  id: number;
  name: string;
  ownerId: number | null;
  /** Printed on the charger, beside its number. */
  pin: string;
  record?: Partial<PersonalChargePoint>;
  more?: Partial<HomeCharger>;
}

const charger = ({ id, name, ownerId, pin, record, more }: Seed): HomeCharger => {
  const number = String(610_000 + id);
  const sharingCode = `home-${id}-k7x2`;
  return {
    id,
    ownerId,
    pin,
    sharingCode,
    shares: [],
    bleName: `A0B1C2D3E4F5061728${String(id).padStart(4, '0')}`,
    installation: { not_configured: false, main_fuse_limit: 35, use_ctclamp: true, ctclamp_value: null },
    session: null,
    tamperings: [],
    record: {
      id,
      name,
      photo: null,
      isOwner: true,
      status: 'available',
      operatorCountry: 'DE',
      location_id: null,
      location: { latitude: '52.53610000', longitude: '13.41750000' },
      timezone: 'Europe/Berlin',
      postcode: '10435',
      evses: [
        { id: 60_000 + id, identifier: number, emi3Identifier: `DE*CHD*E${number}`, status: 'ready', tariff: null },
      ],
      sharing: { qrLink: `${HERE}/public/share-code/${sharingCode}` },
      subscription: null,
      isTamperDetectionNotifications: true,
      has_electricity_tax_reimbursement: true,
      electricity_cost_currency_id: 1,
      user_manual_url: `${HERE}/documents/report`,
      isFirmwareUpdatesSupported: true,
      firmware_version: '2.13.2',
      isFirmwareUpdating: false,
      latestFirmwareUpdateExecution: null,
      requires_authorization: true,
      enable_keep_awake: false,
      randomised_delay_enabled: false,
      light_intensity: 20,
      is_light_intensity_supported: true,
      connector_lock: false,
      is_connector_lock_supported: true,
      is_max_current_supported: true,
      max_current_a: 16,
      allowed_min_current_a: 6,
      allowed_max_current_a: 32,
      min_charging_current: 6,
      ble_provisioning_settings: { prefix: `CHD${id}`, pop: `pop-${id}`, provisioning_timestamp: null },
      smart_charging_enabled: true,
      smart_charging: null,
      allowed_smart_charging_modes: modes,
      track_electricity_cost: [{ start_time: '00:00', end_time: '00:00', price: 0.32 }],
      isElectricityCostTrackingAvailable: true,
      ...record,
    },
    ...more,
  };
};

const share = (id: number, userId: number, userName: string, isPending: boolean) => ({
  userId,
  record: { id, userName, isPending, sharedOn: '14 Nov 2026' },
});

export const homeChargers = (): HomeCharger[] => {
  const garage = charger({
    id: 601,
    name: 'Garage',
    ownerId: ANNA,
    pin: '4711',
    // As her history has it.
    record: { last_month_energy_kwh: '20.2', last_month_electricity_cost: '6.46' },
    more: {
      shares: [share(701, BEN, 'Ben Okafor', false), share(702, CARLA, 'Carla Neumann', true)],
      tamperings: ['2026-11-21T02:14:00Z'],
    },
  });
  const holidayHome = charger({
    id: 602,
    name: 'Holiday Home',
    ownerId: ANNA,
    pin: '2468',
    record: { status: 'no_connection', postcode: '15344', firmware_version: '2.12.0' },
  });
  const courtyard = charger({
    id: 603,
    name: 'Courtyard',
    ownerId: DORA,
    pin: '1357',
    // At Kollwitzplatz: the app finds its tariff among those of the public chargers there.
    record: { location_id: 1076 },
    more: { shares: [share(703, ANNA, 'Anna Bergmann', false)] },
  });
  const carport = charger({
    id: 611,
    name: 'Carport',
    ownerId: RITA,
    pin: '8642',
    record: { subscription: { subscriptionRequired: true, subscriptionPlanIds: [13] } },
  });
  // Belongs to nobody yet: it can be added with its number and PIN.
  const boxed = charger({ id: 604, name: 'Wallbox 610604', ownerId: null, pin: '2604' });
  boxed.installation = { not_configured: true, main_fuse_limit: null, use_ctclamp: false, ctclamp_value: null };

  for (const { record } of [garage, courtyard]) if (record.evses[0]) record.evses[0].status = 'preparing';
  for (const evse of holidayHome.record.evses) evse.status = 'no_connection';
  for (const evse of courtyard.record.evses) {
    evse.tariff = {
      id: 31,
      type: 'duration+energy',
      currencyId: 1,
      operatorCountry: 'DE',
      pricing: { pricePerKwh: 0.32 },
    };
  }
  return [garage, holidayHome, courtyard, boxed, carport];
};
