/*
 * Runs the link against a fake charger on a fake clock, and checks the outcome, the time taken and
 * what is left open. `linkTo` builds the charger with some of its answers replaced and counts its
 * connections. The clock starts at 0 before each test, so `Date.now()` at the end tells how long
 * the link waited. Work has to be started first and awaited only after the timers have run, or the
 * test would hang.
 */
import type { NearbyDevice } from '@/platform/bluetooth/types';

import { ChargerLink } from './ChargerLink';

const never = () => new Promise<never>(() => undefined);
const after = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
const failing = (message: string) => () => Promise.reject(new Error(message));

const linkTo = (ways: Partial<NearbyDevice> = {}, isAndroid = false) => {
  const counts = { open: 0, tried: 0 };
  const device: NearbyDevice = {
    name: 'CHD601',
    scanWifiList: async () => [{ ssid: 'Home', rssi: -60 }],
    provision: async () => undefined,
    getPrimaryServiceUuid: async () => 'uuid',
    ...ways,
    // Stands after `...ways`, so a replaced `connect` is wrapped and still counted: an attempt is
    // tried at once, but open only when it succeeds.
    connect: async (pop) => {
      counts.tried += 1;
      await ways.connect?.(pop);
      counts.open += 1;
    },
    disconnect: () => void (counts.open -= 1),
  };
  const link = new ChargerLink({ client: { search: async () => [device] }, isAndroid, prefix: 'CHD', pop: 'pop' });
  return { link, counts };
};

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

test('waits until the charger sees a network, and lists each name once', async () => {
  const seen = [-80, -40].map((rssi) => ({ ssid: 'Home', rssi }));
  const scanWifiList = jest
    .fn()
    .mockResolvedValueOnce([])
    .mockResolvedValue([...seen, { ssid: '', rssi: -1 }]);
  const opened = linkTo({ scanWifiList }).link.open();
  await jest.runAllTimersAsync();
  // Home at -40 sorts before Home at -80 and wins; the nameless network drops out. The clock stops
  // at 1000, the one pause after the empty scan, because an answered scan also clears its
  // 30-second timer.
  expect([await opened, Date.now()]).toEqual([[{ ssid: 'Home', rssi: -40 }], 1000]);
});

test.each<[string, Partial<NearbyDevice>]>([
  ['connection', { connect: never }],
  ['scan', { scanWifiList: never }],
])('a %s without an answer fails in the end', async (_, ways) => {
  const opened = linkTo(ways)
    .link.open()
    .catch(() => 'failed');
  await jest.runAllTimersAsync();
  expect([await opened, Date.now()]).toEqual(['failed', 30_000]);
});

const DROPPED = failing('java.lang.RuntimeException: Provisioning Failed');

test.each<[string, boolean, Partial<NearbyDevice>, string, number]>([
  ['an answer', false, {}, 'provisioned', 0],
  ['silence on iOS', false, { provision: never }, 'provisioned', 15_000],
  ['silence on Android', true, { provision: never }, 'provisioned', 45_000],
  ['a dropped connection on Android', true, { provision: DROPPED }, 'provisioned', 3000],
  ['the same words on iOS', false, { provision: DROPPED }, 'failed', 0],
  ['a wrong password', true, { provision: failing('AUTH_FAILED') }, 'wrong-credentials', 0],
  ['an unknown network', true, { provision: failing('NETWORK_NOT_FOUND') }, 'failed', 0],
  ['a connection without services', true, { getPrimaryServiceUuid: async () => '' }, 'provisioned', 1000],
])('%s', async (_, isAndroid, ways, outcome, milliseconds) => {
  const { link, counts } = linkTo(ways, isAndroid);
  await link.open();
  const ended = link.provision('Home', 'password');
  await jest.runAllTimersAsync();
  // One connection is open at the end of every row: `provision` replaces the one from `open`, and
  // after a failure the link connects again by itself.
  expect([await ended, Date.now(), counts.open]).toEqual([outcome, milliseconds, 1]);
});

test('gives up connecting again in the end', async () => {
  const { link, counts } = linkTo({ connect: failing('out of reach') });
  void link.provision('Home', 'password');
  await jest.runAllTimersAsync();
  // One attempt by `provision` itself, then three by the reconnecting that follows its failure.
  expect(counts.tried).toBe(4);
});

test.each<[string, Partial<NearbyDevice>]>([
  ['connecting', { connect: () => after(600) }],
  ['waiting for networks', { scanWifiList: async () => [] }],
  ['a scan', { scanWifiList: never }],
  ['provisioning', { provision: never }],
  ['the grace after a drop', { provision: DROPPED }],
])('leaves nothing behind when closed during %s', async (_, ways) => {
  const { link, counts } = linkTo(ways, true);
  const outcome = link.open().then(
    () => link.provision('Home', 'password'),
    () => 'failed',
  );
  // At 500 ms each row is in the middle of its step. The further 100 ms let the connection that
  // takes 600 ms come about after the closing, so it has to be ended again for the count to return
  // to 0.
  await jest.advanceTimersByTimeAsync(500);
  link.close();
  await jest.advanceTimersByTimeAsync(100);
  expect([await outcome, counts.open, jest.getTimerCount()]).toEqual(['failed', 0, 0]);
});
