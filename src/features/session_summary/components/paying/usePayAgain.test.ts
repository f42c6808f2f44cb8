import { act } from 'react-test-renderer';

import type { ChargingSession } from '@/backend_client';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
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
  await app.holdToken('paula@charge.demo');
});
afterAll(() => app.close());

test('a guest who has left while nothing was heard of their payment is not told that it failed', async () => {
  const session = { id: '30915' } as ChargingSession;
  const method = { paymentId: 281, paymentSettings: { paymentProcessor: { type: 'Worldline' } } } as PayingMethod;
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
