import { act } from '@testing-library/react-native';
import { createElement } from 'react';
import { Platform, TouchableOpacity } from 'react-native';
import { create } from 'react-test-renderer';

import { hasWalletPaid } from '@/features/payments/data/processor/platformPayRules';
import { paymentSheet } from '@/platform/payment_sheet/paymentSheet';
import { WalletButton } from '@/platform/wallet_button/WalletButton';

import { processor } from '../fakes/paymentSheet';
import { phone } from '../harness/phone';

test('the wallet’s own button takes a press, and its sheet pays', async () => {
  const onPress = jest.fn();
  const look = { buttonType: 'TopUp', appearance: 'Black', label: 'Wallet', radius: 28, height: 44 } as const;
  // Drawn outside the app, as the demo's first country has no wallet.
  const drawn = await act(async () => create(createElement(WalletButton, { ...look, onPress })));
  const { root } = drawn;
  const topmost =
    Platform.OS === 'android' ? root.findByProps({ 'aria-label': 'Wallet' }) : root.findByType(TouchableOpacity);
  (topmost.props.onPress as () => void)();
  expect(onPress).toHaveBeenCalledTimes(1);
  act(() => drawn.unmount());

  const payment = { merchantCountryCode: 'DE', currencyCode: 'EUR', label: 'Top-up', amount: '12.5', isTest: false };
  expect(hasWalletPaid(await paymentSheet.payWithWallet('pi_1', payment))).toBe(true);
  expect(await paymentSheet.isPaid('pi_1')).toBe(true);
  expect(phone.callsOf('StripeSdk.confirmPlatformPay')).toMatchObject([
    ['pi_1', { applePay: { cartItems: [{ amount: '12.5' }] }, googlePay: { currencyCode: 'EUR' } }, true],
  ]);
});

test('where the processor can’t be reached a payment is neither made nor refused', async () => {
  processor.isReachable = false;
  await expect(paymentSheet.isPaid('pi_1')).rejects.toThrow('Unable to resolve host');
  processor.isReachable = true;
});
