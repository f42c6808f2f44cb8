import { act } from 'react-test-renderer';

import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { useStripePaymentSheet } from './useStripePaymentSheet';

const mockIsFocused = jest.fn(() => true);
jest.mock('@/app/routes/useAppNavigation', () => ({ useAppNavigation: () => ({ isFocused: mockIsFocused }) }));
jest.mock('expo-constants', () => ({ expoConfig: { name: 'Charge Demo' } }));
jest.mock('@/design_system', () => ({ useToast: () => ({}), useTheme: () => ({ theme: {} }) }));

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  await app.control.changeOperator('DE', { payments: { paymentProcessor: { type: 'Stripe' } } });
  await app.holdToken();
});
afterAll(() => app.close());

test.each([
  ['stays', true, 1],
  ['has gone on to another page', false, 0],
])('the sheet for a new card opens for who %s', async (_, stays, times) => {
  jest.spyOn(paymentSheet, 'prepareCard').mockResolvedValue({});
  const present = jest.spyOn(paymentSheet, 'presentCard').mockResolvedValue({
    error: { code: 'Canceled', message: '' },
  });
  present.mockClear();
  const intent = await app.control.hold({ verb: 'PUT', path: '/app/profile/payment_methods' });
  const screen = await runHook(app, useStripePaymentSheet);
  await act(async () => {
    const adding = screen.current.handlePresentPaymentSheet();
    await intent.reached();
    mockIsFocused.mockReturnValue(stays);
    await intent.letGo();
    await adding;
  });
  expect(present).toHaveBeenCalledTimes(times);
  screen.unmount();
});
