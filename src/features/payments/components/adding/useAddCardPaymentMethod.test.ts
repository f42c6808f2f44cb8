import { act } from 'react-test-renderer';

import { AuthStorage } from '@/features/auth/data/state/AuthStorage';

import { openApp, type TestApp } from '../../../../../test/openApp';
import { runHook } from '../../../../../test/runHook';
import { useAddCardPaymentMethod } from './useAddCardPaymentMethod';

const mockNavigate = jest.fn();
const mockPresentSheet = jest.fn();
jest.mock('@/app/routes/useAppNavigation', () => ({
  useAppNavigation: () => ({ navigate: mockNavigate, isFocused: () => true }),
}));
jest.mock('./useStripePaymentSheet', () => ({
  useStripePaymentSheet: () => ({ handlePresentPaymentSheet: mockPresentSheet }),
}));

let app: TestApp;
beforeAll(async () => {
  app = await openApp();
  const paymentProcessor = {
    type: 'Stripe' as const,
    supportsBankTransfers: true,
    supportedBankTransferTypes: ['sepa' as const],
  };
  await app.control.changeOperator('DE', { payments: { paymentProcessor } });
  await app.holdToken();
});
afterAll(() => app.close());

test.each([
  ['a guest adds a card, as a debit can’t pay for them', true, [0, 1]],
  ['a driver with an account chooses between a card and a debit', false, [1, 0]],
])('%s', async (_, isGuest, times) => {
  AuthStorage.setIsAdHoc(isGuest);
  jest.clearAllMocks();
  const screen = await runHook(app, useAddCardPaymentMethod);
  await act(() => screen.current.handleAddCard());
  expect([mockNavigate, mockPresentSheet].map(({ mock }) => mock.calls.length)).toEqual(times);
  screen.unmount();
});
