/*
 * Checks against a test app which purchases `useEarlierPurchase` reports to a visit that starts
 * after them. Each test runs a piece of work under `TOPPING_UP`, mounts the hook while that work
 * is still going, then lets it end and looks at `onBought`.
 */
import { act } from 'react-test-renderer';

import { useLastingWork } from '@/app/state/useLastingWork';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook, until } from '../../../../../test/runHook';
import { buyPackage } from '../../data/wallet/buyPackage';
import { TopUpEndpoints, TOPPING_UP } from '../../data/wallet/TopUpEndpoints';
import { useEarlierPurchase } from './useEarlierPurchase';

const [VISA, PACKAGE] = [201, 1];

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken();
});
afterAll(() => app.close());

test('who comes back before their purchase was even sent hears of it', async () => {
  const { dispatch } = app.store;
  // Holding this answer keeps `buy` at its first step, so the hook mounts when no purchase has
  // been sent and only the running work shows that one is coming.
  const price = await app.control.hold({ verb: 'GET', path: '/app/top-up' });
  const work = await runHook(app, () => useLastingWork(TOPPING_UP));
  const buy = async () => {
    await dispatch(TopUpEndpoints.endpoints.getTopUpPackages.initiate());
    await dispatch(buyPackage(PACKAGE, { paymentMethodId: VISA, enableAutoTopUp: false }));
  };
  act(() => void work.current.alone(buy));
  await price.reached();
  const onBought = jest.fn();
  const visit = await runHook(app, () => useEarlierPurchase(onBought));
  await price.letGo();
  await until(() => !work.current.isRunning);
  expect(onBought).toHaveBeenCalledTimes(1);
  visit.unmount();
  work.unmount();
});

// The hook remembers the result it finds on mounting. When the later work ends without a new one,
// the old result must not count as news.
test('of an earlier purchase nobody hears again when another one comes to nothing', async () => {
  await app.store.dispatch(buyPackage(PACKAGE, { paymentMethodId: VISA, enableAutoTopUp: false }));
  const work = await runHook(app, () => useLastingWork(TOPPING_UP));
  let giveUp = () => {};
  // Hands the promise's `resolve` out to `giveUp`, so that the test decides when the work ends.
  act(() => void work.current.alone(() => new Promise<void>((resolve) => (giveUp = resolve))));
  const onBought = jest.fn();
  const visit = await runHook(app, () => useEarlierPurchase(onBought));
  await act(async () => giveUp());
  expect(work.current.isRunning).toBe(false);
  expect(onBought).not.toHaveBeenCalled();
  visit.unmount();
  work.unmount();
});
