import { act } from 'react-test-renderer';

import type { ChargingSession } from '@/backend_client';
import { SessionReads } from '@/features/active_session/data/SessionReads';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { openPayments } from '@/features/payments/data/wallet/openPayments';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { payingOf } from '../../data/paying/payingRules';
import { usePayAgain } from './usePayAgain';
import type { PayingMethod } from './usePayingMethod';

const mockTell = jest.fn();
jest.mock('@/app/routes/useAppNavigation', () => {
  const navigation = { addListener: () => () => {} };
  return { useAppNavigation: () => navigation };
});
jest.mock('@/design_system', () => ({ useToast: () => ({ showErrorToast: mockTell, showSuccessToast: mockTell }) }));

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
});
beforeEach(async () => {
  mockTell.mockClear();
  await app.control.reset();
  await app.holdToken('paula@charge.demo');
});
afterAll(() => app.close());

const session = { id: '30915' } as ChargingSession;
const method = { paymentId: 281, paymentSettings: { paymentProcessor: { type: 'Worldline' } } } as PayingMethod;

test('a debit that was begun in another country, and can’t be asked about here, keeps nobody from paying', async () => {
  app.store.dispatch(openPayments.keep(payingOf(session.id), { secret: 'secret' }));
  jest.spyOn(paymentSheet, 'isPaid').mockRejectedValue(new Error('It was never started'));
  const screen = await runHook(app, () => usePayAgain(method, session.id));
  await act(() => screen.current.pay(session));
  expect(await app.control.books()).toMatchObject([{ outcome: 'paid' }]);
  screen.unmount();
});

test('nobody pays with another card before the payment that their bank asks about is cancelled', async () => {
  const { data: unpaid } = await app.store.dispatch(SessionReads.endpoints.getSession.initiate('30918'));
  await app.control.intervene({ verb: 'GET', path: '/app/payment-transactions/{id}', status: 503, times: 3 });
  const screen = await runHook(app, () => usePayAgain({ ...method, paymentMethods: [] }, unpaid?.id));
  await act(async () => unpaid && screen.current.pay(unpaid));
  expect(await app.control.requests('POST', '/app/session/30918/pay')).toEqual([]);
  screen.unmount();
});

test('a guest who leaves before their payment is answered isn’t told that it failed', async () => {
  const payment = await app.control.hold({ verb: 'POST', path: '/app/session/{id}/pay', loseAnswer: true });
  const screen = await runHook(app, () => usePayAgain(method, session.id));
  await act(async () => {
    const paying = screen.current.pay(session);
    await payment.reached();
    app.store.dispatch(AuthenticationService.resetAdHocState());
    await payment.letGo();
    await paying;
  });
  expect(mockTell).not.toHaveBeenCalled();
  screen.unmount();
});
