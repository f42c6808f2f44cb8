import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook, until } from '../../../../../test/runHook';
import { useShouldShowSubscriptionInfo } from './useShouldShowSubscriptionInfo';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.close());

test('an owner whose plan can’t be read isn’t told to subscribe', async () => {
  await app.holdToken();
  await app.control.intervene({ verb: 'GET', path: '/app/settings/subscriptions', status: 500 });
  const hook = await runHook(app, () => useShouldShowSubscriptionInfo({ subscriptionPlanIds: [1] }));
  await until(() => hook.current !== undefined);
  expect(hook.current).toBe(false);
  hook.unmount();
});
