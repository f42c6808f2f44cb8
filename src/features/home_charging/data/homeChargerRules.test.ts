/*
 * Pins down, in tables of cases, who reads the chargers and sees the tab, which language a notice
 * appears in, whose session counts as the reader's own, and when a start is awaited or unlocking
 * is offered.
 */
import type { PersonalChargePointEvse } from '@/backend_client';

import { canUnlockConnector, getLocalizedNoticeText, isOwnHomeSession, isStartAwaited } from './homeChargerRules';
import { shouldReadHomeChargers, shouldShowHomeChargingTab } from './homeChargingTab';

// The number is how many chargers the user has. For owners only, it decides about the tab: 0 hides
// it and 1 shows it. With home charging for everybody the tab is there at 0 too, so the tab itself
// needn't read the list.
test.each([
  [
    'a guest or nobody',
    { hasAccount: false, isEnabled: true, isDefault: true },
    1,
    { screen: false, tab: false },
    false,
  ],
  ['an operator without home charging', { isEnabled: null, isDefault: true }, 0, { screen: true, tab: true }, false],
  ['the same while a car charges at home', { isEnabled: false }, 1, { screen: true, tab: true }, true],
  ['home charging for everybody', { isEnabled: true }, 0, { screen: true, tab: false }, true],
  ['an app that opens with it', { isEnabled: true, isDefault: true }, 0, { screen: true, tab: true }, true],
  [
    'owners only, without a charger',
    { isEnabled: true, showOnlyForOwners: true },
    0,
    { screen: true, tab: true },
    false,
  ],
  ['owners only, with one', { isEnabled: true, showOnlyForOwners: true }, 1, { screen: true, tab: true }, true],
])('%s: who reads the chargers, and whether there is a tab', (_, settings, chargerCount, reads, hasTab) => {
  // The row is spread last, so the guest's `hasAccount: false` replaces the default.
  const situation = { hasAccount: true, ...settings };
  expect({
    screen: shouldReadHomeChargers(situation, false),
    tab: shouldReadHomeChargers(situation, true),
  }).toEqual(reads);
  expect(shouldShowHomeChargingTab(situation, chargerCount)).toBe(hasTab);
});

/**
 * Keeps the order in which the texts are written, which matters when the first one is the last
 * resort.
 */
const notices = (texts: Record<string, string>) => Object.entries(texts).map(([locale, value]) => ({ locale, value }));

// 'de-AT' is tried first, then 'de', then 'en'. Empty texts are dropped beforehand, so an empty
// 'de' gives way to 'Hello'; with none of these languages left, the first written text wins, here
// 'Hej'.
test.each([
  [{ en: 'Hello', de: 'Hallo', 'de-AT': 'Servus' }, 'de-AT', 'Servus'],
  [{ en: 'Hello', de: 'Hallo' }, 'de-AT', 'Hallo'],
  [{ de: '', en: 'Hello' }, 'de', 'Hello'],
  [{ fi: '', sv: 'Hej' }, 'de', 'Hej'],
  [{ de: '' }, 'de', null],
])('of the notices %j a reader of %s gets %j', (texts, language, expected) => {
  expect(getLocalizedNoticeText(notices(texts), language)).toBe(expected);
});

test('a charger without notices has none to show', () => {
  expect([getLocalizedNoticeText(null, 'de'), getLocalizedNoticeText([], 'de')]).toEqual([null, null]);
});

// A missing `isOwner` counts as own; only an explicit false makes it somebody else's.
test.each([
  [undefined, true],
  [true, true],
  [false, false],
])('a session with isOwner %s is the reader’s own: %s', (isOwner, expected) => {
  expect(isOwnHomeSession({ isOwner })).toBe(expected);
});

// The EVSE status, the session's stage and its owner must all fit: the rows after the first each
// spoil one of them, and the last has no session.
test.each([
  ['preparing', { status: 'starting' }, true],
  ['preparing', { status: 'starting', isOwner: false }, false],
  ['preparing', { status: 'failed' }, false],
  ['no_connection', { status: 'starting' }, false],
  ['preparing', undefined, false],
])('on a charger that is %s with the session %j a start is awaited: %s', (status, session, expected) => {
  expect(isStartAwaited({ status, session } as PersonalChargePointEvse)).toBe(expected);
});

// A failed attempt may be repeated unless the reason is 'NotSupported'. `as const` keeps the
// reasons as literal types rather than plain strings.
test.each([
  ['at first', {}, true],
  ['while one request waits', { isWaitingForUnlockConnectorResult: true }, false],
  ['once it is open', { unlockConnectorStatus: { unlocked: true } }, false],
  ['after a failure', { unlockConnectorStatus: { unlocked: false, failReason: 'UnlockFailed' as const } }, true],
  ['where it can’t be', { unlockConnectorStatus: { unlocked: false, failReason: 'NotSupported' as const } }, false],
])('a connector can be unlocked %s: %#', (_, state, expected) => {
  expect(canUnlockConnector(state)).toBe(expected);
});
