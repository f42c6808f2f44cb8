/*
 * Checks that separate uses of the hook share one guard for each payment secret, and that the
 * guard is lifted afterwards.
 */
import { renderHook } from '@testing-library/react-native';

import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';

import { usePlatformPayConfirm } from './usePlatformPayConfirm';

jest.mock('@/design_system', () => ({ useToast: () => ({ showErrorToast: jest.fn() }) }));
jest.mock('@/platform/payment_sheet/paymentSheet', () => ({
  paymentSheet: { payWithWallet: jest.fn(() => Promise.resolve({})) },
}));

/**
 * Currency, secret and amount must all be filled in, or no sheet would open.
 */
const payment = { currencyCode: 'EUR', paymentIntentSecret: 'secret', amount: 5, labelText: '', errorText: '' };

it('opens one sheet for a payment that two ask for at once, and another when that has closed', async () => {
  const sheet = jest.spyOn(paymentSheet, 'payWithWallet');
  const { result } = renderHook(() => [usePlatformPayConfirm(), usePlatformPayConfirm()] as const);

  // Both calls start before either sheet has closed, so the second finds the secret taken and
  // gives undefined.
  await Promise.all(result.current.map(({ platformPayNow }) => platformPayNow(payment)));
  expect(sheet).toHaveBeenCalledTimes(1);

  await result.current[0].platformPayNow(payment);
  expect(sheet).toHaveBeenCalledTimes(2);
});
