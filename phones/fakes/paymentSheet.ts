import { phone } from '../harness/phone';

const CANCELED = { error: { code: 'Canceled', message: 'The payment flow has been canceled' } };
const UNREACHED = { error: { code: 'Unknown', message: 'Unable to resolve host', type: null } };

let end: (answer: object) => void = () => undefined;

export const processor = {
  isReachable: true,
  /** The bank has confirmed the payment, wherever the user is by then. */
  confirm: () => end({}),
  /** The system closes the sheet. */
  closeSheet: () => end(CANCELED),
};

phone.fakeModule('StripeSdk', {
  getConstants: () => ({ API_VERSIONS: {} }),
  handleURLCallback: async () => false,
  presentPaymentSheet: () => new Promise<object>((resolve) => (end = resolve)),
  confirmPlatformPay: async () => ({ paymentIntent: { status: 'Succeeded' } }),
  retrievePaymentIntent: async () => (processor.isReachable ? { paymentIntent: { status: 'Processing' } } : UNREACHED),
});
