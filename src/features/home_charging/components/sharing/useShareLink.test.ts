import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { useShareLink } from './useShareLink';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(async () => {
  jest.restoreAllMocks();
  await app.close();
});

test('an invitation that was just shown is taken, though the owner’s clock is two hours behind', async () => {
  const now = Date.now.bind(Date);
  jest.spyOn(Date, 'now').mockImplementation(() => now() - 2 * 3_600_000);
  await app.holdToken();
  await app.sdk.locations().createLocations({ payload: { locations: {} } });
  const [charger] = await app.sdk.personal().getPersonalChargePoints({});
  const link = await runHook(app, () => useShareLink(charger?.sharing?.qrLink));
  const [, sharingCode = '', timestamp = ''] = /([^/]+)\/\?timestamp=(\d+)$/.exec(link.current ?? '') ?? [];
  link.unmount();

  await app.holdToken('paula@charge.demo');
  const request = { payload: { sharingCode, timestamp, userId: 0 } };
  await expect(app.sdk.personal().createPersonalChargePointShareRequestShare(request)).resolves.toBeDefined();
});
