import { t } from '@/app/localisation/texts';
import type { IdTagPayment, PaymentMethod } from '@/backend_client';

import { getRfIdPaymentLabel } from './getRfIdPaymentLabel';

const method = (members: Partial<PaymentMethod>) => ({
  name: 'Visa 4242',
  cardNetwork: 'visa' as const,
  methodType: 'card' as const,
  ...members,
});

test.each<[IdTagPayment | undefined, ReturnType<typeof method> | undefined, string]>([
  ['default', undefined, 'Last Used'],
  ['auto', undefined, 'Last Used'],
  [null, undefined, 'Last Used'],
  [undefined, undefined, 'Last Used'],
  [12, undefined, 'Unknown'],
  ['default', method({}), 'Card: Visa 4242'],
  [12, method({ methodType: 'bank_transfer' }), 'Card: Visa 4242'],
  [12, method({ name: 'Acme', methodType: 'corporate' }), 'Corporate billing: Acme'],
  [12, method({ name: 'a@b.c', cardNetwork: 'paypal', methodType: 'corporate' }), 'PayPal: a@b.c'],
])('%s with %j: %s', (stored, found, label) => {
  expect(getRfIdPaymentLabel(stored, found, t)).toBe(label);
});
