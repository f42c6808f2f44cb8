import { act } from 'react-test-renderer';

import { SessionEndpoints } from '@/features/active_session/data/SessionEndpoints';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { useAskWallet } from './useAskWallet';

jest.mock('@/design_system', () => ({ useToast: () => ({}) }));

const { getSession } = SessionEndpoints.endpoints;
const AWAITS_WALLET = '30917';

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.holdToken('paula@charge.demo');
});
afterAll(() => app.close());

test.each([
  ['Canceled', true],
  ['Failed', false],
])('after a wallet’s answer "%s" the payment waits on: %s', async (code, waits) => {
  jest.spyOn(paymentSheet, 'payWithWallet').mockResolvedValue({ error: { code, message: '' } });
  jest.spyOn(paymentSheet, 'isPaid').mockResolvedValue(false);
  const { data: session } = await app.store.dispatch(getSession.initiate(AWAITS_WALLET, { forceRefetch: true }));
  if (!session) throw new Error('Nothing to pay');
  const screen = await runHook(app, useAskWallet);
  await act(async () => {
    await screen.current(session);
  });
  const shown = getSession.select(AWAITS_WALLET)(app.store.getState()).data;
  expect([shown?.paymentStatus, Boolean(shown?.scaPendingTransaction)]).toEqual(['failed', waits]);
  screen.unmount();
});
