import { t } from '@/app/localisation/texts';
import type { ChargingSession, PersonalChargePoint, UserSubscription } from '@/backend_client';

import { getFirmwareUpdateStatusMessage, isCurrentlyUpdating } from '../firmware/firmwareRules';
import { isUsersToPay, needsSubscription, pageBlocks, type PageFacts } from './pageBlocks';
import { getHomeChargerStatusTitle, getHomeChargerStatusType, type TileState } from './statusTile';

const charger = (status: string, more: object = {}, evse: object = {}) =>
  ({
    isOwner: true,
    timezone: 'Europe/Berlin',
    allowed_smart_charging_modes: [{ mode: 'schedule' }],
    evses: [{ status, tariff: { type: 'standard' }, ...evse }],
    ...more,
  }) as PersonalChargePoint;
const own = { session: { id: '1' } };
const over = { session: { id: '1', status: 'finished' } };
const members = { session: { id: '1', isOwner: false } };
const wifi = { ble_provisioning_settings: { prefix: 'a', pop: 'b' } };
const covered = { isOwner: false, subscription: { subscriptionRequired: true }, ownerHasActiveSubscription: true };
const PLAIN = {
  isRebooting: false,
  needsSubscription: false,
  hasCostCurrency: true,
  isSharePending: false,
  isFirmwareUpdateAvailable: false,
  deviceTimeZone: 'Europe/Berlin',
};
const everything = { isSharePending: true, isFirmwareUpdateAvailable: true, deviceTimeZone: 'Asia/Tokyo' };

test.each<[string, PersonalChargePoint, Partial<PageFacts>, string]>([
  [
    'idle',
    charger('ready'),
    everything,
    'tile pendingShare smartCharging statistics pricing otherTimeZone firmwareOffer',
  ],
  [
    'in a zone that the phone calls by its former name',
    charger('ready', { timezone: 'Europe/Kyiv' }),
    { deviceTimeZone: 'Europe/Kiev' },
    'tile smartCharging statistics pricing',
  ],
  [
    'in a zone that has the same clocks today',
    charger('ready', { timezone: 'Europe/Paris' }),
    {},
    'tile smartCharging statistics pricing otherTimeZone',
  ],
  [
    'idle, for a member',
    charger('ready', covered),
    { ...everything, needsSubscription: true },
    'tile memberFees smartCharging statistics pricing',
  ],
  [
    'without the plan',
    charger('ready'),
    { ...everything, needsSubscription: true },
    'tile pendingShare subscription pricing',
  ],
  [
    'charging, whatever the plan',
    charger('charging', {}, own),
    { needsSubscription: true, isSharePending: true },
    'session',
  ],
  ['finishing', charger('finishing', {}, own), {}, 'session options'],
  [
    'charging in a state that the app doesn’t know',
    charger('paused', {}, { session: { id: '1', status: 'paused' } }),
    {},
    'session',
  ],
  ['in such a state, with a session that is over', charger('paused', {}, over), {}, 'tile statistics'],
  ['a member charges', charger('occupied', {}, members), {}, 'tile ownerStop statistics'],
  ['rebooting while it charges', charger('charging', {}, own), { isRebooting: true }, 'tile options statistics'],
  ['offline, never given Wi-Fi', charger('no_connection', wifi), {}, 'tile options statistics wifiSetup'],
  [
    'steered from outside',
    charger('ready', { isExternallyManaged: true }),
    { hasCostCurrency: false },
    'tile outsideManagement statistics',
  ],
  [
    'optimised',
    charger('preparing', {}, { tariff: { type: 'optimised dynamic pricing' } }),
    {},
    'tile optimisedTariff statistics pricing',
  ],
  ['no EVSE', charger('', { evses: [] }), {}, 'tile statistics'],
])('the page: %s', (_, shown, facts, blocks) => {
  expect(pageBlocks({ charger: shown, ...PLAIN, ...facts }).join(' ')).toBe(`${blocks} notices`);
});

test('blocks wait until it is known what stands above them, as they would be pushed down', () => {
  const unknown = { needsSubscription: undefined, isSharePending: undefined };
  expect(pageBlocks({ ...PLAIN, charger: charger('ready'), ...unknown })).toEqual(['tile']);
});

test.each([
  [[], undefined, false],
  [[1], undefined, true],
  [[1], { plan: { id: 2 }, status: 'active' }, true],
  [[1], { plan: { id: 1 }, status: 'cancelled' }, false],
  [[1], { plan: { id: 1 }, status: 'suspended' }, true],
  [[1], { plan: { id: 1 }, status: 'active', hasFailedPayment: true }, true],
])('plans %j are asked for, %j is held: one is needed, %s', (plans, held, expected) => {
  expect(needsSubscription(plans, held as UserSubscription | undefined)).toBe(expected);
});

test.each<[TileState, string, string]>([
  [{ status: 'charging', isRebooting: true }, 'unavailable', 'Charging...'],
  [{ status: 'ready', isRebooting: true }, 'unavailable', 'Restarting...'],
  [{ status: 'fault', isFirmwareCurrentlyUpdating: true }, 'warning', 'Updating firmware'],
  [{ status: 'occupied', memberName: 'Ben' }, 'danger', 'Occupied by Ben'],
  [{ status: 'occupied' }, 'danger', 'Occupied'],
  [{ status: 'unheard of' as 'ready' }, 'danger', 'Fault'],
])('the tile for %j', (state, type, title) => {
  expect([getHomeChargerStatusType(state), getHomeChargerStatusTitle(state, t)]).toEqual([type, title]);
});

test.each([
  [{ isFirmwareUpdating: true }, true, 'firmware-update-available'],
  [{ latestFirmwareUpdateExecution: { status: 'scheduled' } }, true, undefined],
  [{ latestFirmwareUpdateExecution: { status: 'succeeded' }, isFirmwareUpdating: true }, true, undefined],
  [{ latestFirmwareUpdateExecution: { status: 'succeeded' } }, false, 'result-successful-update'],
  [{ latestFirmwareUpdateExecution: { status: 'failed' } }, true, 'result-failed-update'],
  [{}, false, 'up-to-date'],
] as const)('firmware %j, update on offer %s: %s', (personalChargePoint, isFirmwareUpdateAvailable, message) => {
  const currentlyUpdating = isCurrentlyUpdating(personalChargePoint);
  const key = getFirmwareUpdateStatusMessage({
    personalChargePoint,
    isFirmwareUpdateAvailable,
    currentlyUpdating,
    isUpdateError: false,
  });
  expect(key?.split('.').at(-1)).toBe(message);
});

test.each([
  [undefined, false, true],
  [true, false, true],
  [false, false, false],
  [false, true, true],
])(
  'a session with isOwner %s, where the owner covers the costs (%s), is theirs to pay: %s',
  (isOwner, covers, pays) => {
    const charger = {
      subscription: { subscriptionRequired: covers },
      ownerHasActiveSubscription: true,
      evses: [{ tariff: {} }],
    };
    expect(isUsersToPay({ isOwner } as ChargingSession, charger as PersonalChargePoint)).toBe(pays);
  },
);
