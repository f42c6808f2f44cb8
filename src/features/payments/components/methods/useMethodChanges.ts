import { useState } from 'react';

import { useOneAtATime } from '@/app/state/useOneAtATime';
import type { PaymentMethod } from '@/backend_client';

import { firstStepOfDeletion } from '../../data/methods/deletionRules';
import { validMethods } from '../../data/methods/paymentMethodRules';
import {
  PaymentsCacheKeys,
  useDeletePaymentMethodMutation,
  useSetDefaultPaymentMethodMutation,
} from '../../data/methods/PaymentsEndpoints';

interface Deletion {
  doomed: PaymentMethod;
  /** Which question is open. */
  asking: 'confirmation' | 'newDefault' | null;
  /** Those that the backend would not make the default. */
  failedPicks: PaymentMethod['id'][];
}

/** Making one of the user's methods the default, and deleting one: step by step, one deletion at a time. */
export const useMethodChanges = (methods: PaymentMethod[]) => {
  const [setDefault, defaultChange] = useSetDefaultPaymentMethodMutation();
  const [remove, removal] = useDeletePaymentMethodMutation({ fixedCacheKey: PaymentsCacheKeys.DELETE_PAYMENT_METHOD });
  const [deletion, setDeletion] = useState<Deletion | null>(null);
  const alone = useOneAtATime();
  const candidates = deletion
    ? validMethods(methods).filter(({ id }) => id !== deletion.doomed.id && !deletion.failedPicks.includes(id))
    : [];

  const begin = (next: Deletion | null) => {
    defaultChange.reset();
    removal.reset();
    setDeletion(next);
  };

  const finish = (heirId?: PaymentMethod['id']) =>
    alone(async () => {
      if (!deletion) return;
      const running: Deletion = { ...deletion, asking: null };
      // The user may have begun something else meanwhile.
      const goOn = (next: Deletion | null) => setDeletion((current) => (current === running ? next : current));
      setDeletion(running);
      if (heirId !== undefined && (await setDefault(heirId)).error) {
        return goOn({ ...running, failedPicks: [...running.failedPicks, heirId] });
      }
      if (!(await remove(running.doomed.id)).error) goOn(null);
    });

  return {
    deletion,
    candidates,
    defaultChange,
    isRemoving: removal.isLoading,
    // Its state outlives the screen: a failure of an earlier visit is not this one's.
    removalError: deletion ? removal.error : undefined,

    makeDefault: ({ id }: PaymentMethod) => {
      begin(null);
      void setDefault(id);
    },
    askToDelete: (doomed: PaymentMethod) => begin({ doomed, asking: 'confirmation', failedPicks: [] }),
    confirmDeletion: () => {
      if (!deletion) return;
      const step = firstStepOfDeletion(deletion.doomed, methods);
      if (step.kind === 'choose') setDeletion({ ...deletion, asking: 'newDefault' });
      else void finish(step.kind === 'replace' ? step.heir.id : undefined);
    },
    chooseNewDefault: (id: PaymentMethod['id']) => void finish(id),
    cancelDeletion: () => setDeletion(null),

    dismissDefaultError: () => {
      defaultChange.reset();
      setDeletion(deletion && candidates.length > 0 ? { ...deletion, asking: 'newDefault' } : null);
    },
    dismissRemovalError: () => {
      removal.reset();
      setDeletion(null);
    },
  };
};

export type MethodChanges = ReturnType<typeof useMethodChanges>;
