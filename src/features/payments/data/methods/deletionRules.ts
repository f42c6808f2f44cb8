import type { PaymentMethod } from '@/backend_client';

import { validMethods } from './paymentMethodRules';

export type DeletionStep = { kind: 'delete' } | { kind: 'replace'; heir: PaymentMethod } | { kind: 'choose' };

/** The first step to delete one of the user's methods. If another can become the default, that comes first. */
export const firstStepOfDeletion = (doomed: PaymentMethod, methods: readonly PaymentMethod[]): DeletionStep => {
  const valid = validMethods(methods);
  const isDefault = doomed.id === methods.find((method) => method.default)?.id;
  const heir = valid.find(({ id }) => id !== doomed.id);
  if (!isDefault || !heir || valid.length === 1) return { kind: 'delete' };
  return methods.length === 2 ? { kind: 'replace', heir } : { kind: 'choose' };
};

/** The last digits in a card's name: "4242" of "Visa 4242". */
export const lastDigitsOf = ({ name }: PaymentMethod): string => name.split(' ').at(-1) ?? '';
