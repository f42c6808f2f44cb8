import type { PaymentMethod } from '@/backend_client';

import { validMethods } from './paymentMethodRules';

export type DeletionStep = { kind: 'delete' } | { kind: 'replace'; heir: PaymentMethod } | { kind: 'choose' };

/** How one of the user's own methods is deleted: where another can be the default, that comes first. */
export const firstStepOfDeletion = (doomed: PaymentMethod, methods: readonly PaymentMethod[]): DeletionStep => {
  const valid = validMethods(methods);
  const isDefault = doomed.id === methods.find((method) => method.default)?.id;
  const heir = valid.find(({ id }) => id !== doomed.id);
  if (!isDefault || !heir || valid.length === 1) return { kind: 'delete' };
  return methods.length === 2 ? { kind: 'replace', heir } : { kind: 'choose' };
};

/** "Visa 4242": "4242". */
export const lastDigitsOf = ({ name }: PaymentMethod): string => name.split(' ').at(-1) ?? '';
