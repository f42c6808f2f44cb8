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
  /** The question that is open now. */
  asking: 'confirmation' | 'newDefault' | null;
  /** The methods that the backend has refused as the new default. */
  failedPicks: PaymentMethod['id'][];
}

/** Makes a method the default, or deletes one. A deletion has several steps, and only one runs at a time. */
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
      // Only if the user hasn't begun another change meanwhile.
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
    // The request's state is kept after the screen has closed: only a failure of this deletion counts.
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
