import {
  AddressCollectionMode,
  CollectionMode,
  confirmPayment,
  confirmPlatformPayPayment,
  confirmSetupIntent,
  handleURLCallback,
  initPaymentSheet,
  initStripe,
  isPlatformPaySupported,
  LinkDisplay,
  PlatformPay,
  presentPaymentSheet,
  retrievePaymentIntent,
  retrieveSetupIntent,
} from '@stripe/stripe-react-native';
import { resolveScheme } from 'expo-linking';

import type { PaymentSheet } from './types';

/** When a card counts as saved: the bank may still be at work on it. */
const READY = ['Succeeded', 'Processing'];

/** When a payment counts as paid: a debit is under way for days. */
const PAID = ['Succeeded', 'Processing', 'RequiresCapture'];

const ownScheme = () => resolveScheme({ isSilent: true });

export const paymentSheet: PaymentSheet = {
  start: (operator) => initStripe({ ...operator, urlScheme: ownScheme() }),

  prepareCard: ({ clientSecret, ...settings }) =>
    initPaymentSheet({
      ...settings,
      setupIntentClientSecret: clientSecret,
      allowsDelayedPaymentMethods: false,
      // Without it the bank's page stays open on an iPhone once it is done.
      returnURL: `${ownScheme()}://safepay`,
      link: { display: LinkDisplay.NEVER },
      billingDetailsCollectionConfiguration: {
        name: CollectionMode.NEVER,
        email: CollectionMode.NEVER,
        phone: CollectionMode.NEVER,
        address: AddressCollectionMode.NEVER,
      },
    }),
  presentCard: () => presentPaymentSheet(),
  async checkCard(clientSecret) {
    const { setupIntent, error } = await retrieveSetupIntent(clientSecret);
    if (error) return { error };
    const { status } = setupIntent;
    return READY.includes(status) ? {} : { error: { code: 'Failed', message: `The card is not ready: ${status}` } };
  },
  confirmMandate: (clientSecret, account) =>
    confirmSetupIntent(clientSecret, { paymentMethodType: 'SepaDebit', paymentMethodData: account }),

  authenticate: (clientSecret) => confirmPayment(clientSecret),
  payByDebit: (clientSecret, account) =>
    confirmPayment(clientSecret, { paymentMethodType: 'SepaDebit', paymentMethodData: account }),

  isWalletSupported: (googlePay) => isPlatformPaySupported(googlePay && { googlePay }),
  payWithWallet(clientSecret, { merchantCountryCode, currencyCode, label, amount, isTest }) {
    const cartItems = [{ label, amount, paymentType: PlatformPay.PaymentType.Immediate } as const];
    // Android reads `googlePay`, iOS `applePay`.
    return confirmPlatformPayPayment(clientSecret, {
      applePay: { merchantCountryCode, currencyCode, cartItems },
      googlePay: { merchantCountryCode, currencyCode, label, testEnv: isTest },
    });
  },

  async isPaid(clientSecret) {
    const { paymentIntent, error } = await retrievePaymentIntent(clientSecret);
    if (paymentIntent) return PAID.includes(paymentIntent.status);
    // The processor has answered, but knows no such payment.
    if (error.type === 'invalid_request_error') return false;
    throw new Error(error.message);
  },

  takeReturnLink: (url) => handleURLCallback(url),
};
