/*
 * Checks the realtime client against a local backend, which a control client makes send events,
 * expire tokens and drop connections. Each test signs in through `guest`, collects event numbers
 * with `listen` and drives events with `sendUntilHeard`. As the numbers rise with each round, the
 * collected lists show what was lost, repeated or out of order.
 */
import { setTimeout as wait } from 'node:timers/promises';

import { type ControlClient, createControlClient } from '../../../local_backend/controlClient';
import { createLocalBackend, type LocalBackend } from '../../../local_backend/createLocalBackend';
import { SDK } from '../SDK';
import type { AuthToken } from '../token/OAuth2Client';
import type { BroadcastUpdates } from './BroadcastUpdates';
import { PrivateChannels, PublicChannels } from './channels';

jest.setTimeout(30_000);

let backend: LocalBackend;
let control: ControlClient;
const clients: SDK[] = [];

beforeAll(async () => {
  backend = await createLocalBackend({ control: true, quiet: true });
  control = createControlClient(backend.url);
});
// `splice(0)` empties the list as it hands out the clients, so none is carried over to the next
// test.
afterEach(() => clients.splice(0).forEach((sdk) => sdk.getBroadcastUpdates()?.disconnect()));
afterAll(() => backend.close());

/** A signed-in user with a connected realtime client. */
const guest = async (deviceId: string) => {
  const sdk = new SDK(backend.url, { clientId: 'test', clientSecret: 'test' }).setDeviceId(deviceId);
  clients.push(sdk);
  sdk.setUpBroadcastUpdates({ channel: '', endpoint: backend.url });
  // The profile request needs this token, and its id in turn names the user's private channel.
  await sdk.acquireAdHocToken('');
  const { id: userId } = await sdk.profile().getProfile({});
  const realtime = sdk.getBroadcastUpdates();
  if (!realtime) throw new Error('No realtime client');
  realtime.connect();
  return { sdk, userId, realtime };
};

/** The numbers of the events that reached a screen's handlers. */
const listen = (realtime: BroadcastUpdates, userId: number) => {
  const balances: number[] = [];
  const locations: number[] = [];
  realtime
    .subscribeToPrivateChannel(PrivateChannels.User, userId)
    .listenToBalanceChanged(({ balance }) => balances.push(balance));
  realtime
    .subscribeToChannel(PublicChannels.Locations)
    .listenToLocationChanged(({ location_id }) => locations.push(location_id));
  return { balances, locations };
};

/** Sends numbered events until one has arrived, then one more, and waits for that. */
const sendUntilHeard = async (userId: number, heard: { balances: number[]; locations: number[] }) => {
  // Counting restarts at 1 with each call, so the lists passed in must be new or emptied: old
  // numbers would end the loop below at once and look like repeats.
  let number = 0;
  const send = async () => {
    number += 1;
    await control.sendEvent({ userId, event: 'BalanceUpdated', payload: { balance: number, currency: { id: 1 } } });
    await control.sendEvent({ event: 'LocationChanged', payload: { location_id: number } });
    await wait(30);
  };
  // Events sent before a channel is open may be lost, so rounds go on until both lists have an
  // entry. The pauses of 300 rounds add up to nine seconds, well below the 30 that Jest allows.
  while (heard.balances.length === 0 || heard.locations.length === 0) {
    if (number > 300) throw new Error('No event arrives');
    await send();
  }
  // Both channels are known to be open now, so this number has to arrive. If it doesn't, Jest's
  // time limit ends the wait.
  await send();
  while (!heard.balances.includes(number) || !heard.locations.includes(number)) await wait(10);
  return number;
};

const expectEachOnce = (numbers: number[], last: number) => {
  // A set keeps the first of equal numbers in their order: [3, 4, 4] becomes [3, 4] and fails. The
  // list needn't start at 1, as early events may be lost.
  expect(numbers).toEqual([...new Set(numbers)]);
  expect(numbers.at(-1)).toBe(last);
};

test('each event reaches its handler once, also after disconnecting, connecting and registering again', async () => {
  const { realtime, userId } = await guest('device 1');
  const first = listen(realtime, userId);
  await sendUntilHeard(userId, first);
  // Registering again replaces the earlier handlers, so this count must not grow afterwards.
  const { length } = first.balances;

  const again = listen(realtime, userId);
  const last = await sendUntilHeard(userId, again);
  expectEachOnce(again.balances, last);
  expectEachOnce(again.locations, last);
  expect(first.balances).toHaveLength(length);

  realtime.disconnect();
  realtime.connect();
  const afterwards = listen(realtime, userId);
  const lastAfterwards = await sendUntilHeard(userId, afterwards);
  expectEachOnce(afterwards.balances, lastAfterwards);
  expectEachOnce(afterwards.locations, lastAfterwards);
});

test.each(['the app knows it', 'only the backend knows'])(
  'a connection that the server breaks comes back with its channels, though the token has run out and %s',
  async (meanwhile) => {
    const { sdk, realtime, userId } = await guest('device 1');
    const heard = listen(realtime, userId);
    await sendUntilHeard(userId, heard);
    await control.expireTokens();
    // With `expiresAt` at 0 the app itself sees that the token has run out. In the other case its
    // copy still looks valid, and only the backend's refusal shows it.
    if (meanwhile === 'the app knows it') sdk.setToken({ ...(sdk.getToken() as AuthToken), expiresAt: 0 });
    await control.dropConnections();
    // Emptied in place, because the registered handlers go on writing to these same arrays.
    heard.balances.length = 0;
    heard.locations.length = 0;
    const last = await sendUntilHeard(userId, heard);
    expectEachOnce(heard.balances, last);
    expectEachOnce(heard.locations, last);
  },
);

test('another user’s channel stays silent, and so does a channel that was left', async () => {
  const [owner, stranger] = [await guest('device 1'), await guest('device 2')];
  const mine = listen(owner.realtime, owner.userId);
  // The stranger asks for the owner's private channel under the owner's id.
  const theirs = listen(stranger.realtime, owner.userId);
  await sendUntilHeard(owner.userId, mine);
  // The public events prove that the stranger's connection works, so the empty balances mean that
  // the private channel stayed shut.
  expect(theirs.locations).not.toEqual([]);
  expect(theirs.balances).toEqual([]);

  owner.realtime.leavePrivateChannel();
  // Leaves time for events still under way, before the list is emptied.
  await wait(30);
  mine.balances.length = 0;
  await control.sendEvent({
    userId: owner.userId,
    event: 'BalanceUpdated',
    payload: { balance: 1, currency: { id: 1 } },
  });
  // Silence can only be shown by waiting, here twice as long as a round in `sendUntilHeard`.
  await wait(60);
  expect(mine.balances).toEqual([]);
});

test('a channel asked for with a dead token opens as soon as the token is refreshed', async () => {
  const { sdk, realtime, userId } = await guest('device 1');
  await control.expireTokens();
  const heard = listen(realtime, userId);
  // Lets the request for the channel go out with the dead token before the next line brings about
  // the refresh.
  await wait(50);
  await sdk.profile().getProfile({});
  await sendUntilHeard(userId, heard);
  expect(heard.balances).not.toEqual([]);
});
