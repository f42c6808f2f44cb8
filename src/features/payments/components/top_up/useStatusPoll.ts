import { useEffect, useEffectEvent } from 'react';

import { type PaymentTransaction, PaymentTransactionStatusEnum } from '@/backend_client';

import { TRANSACTION_POLL_MS } from '../../data/processor/transactionRules';

type Status = PaymentTransaction['status'];

/** Asks for a payment's status as long as that is "pending" and `id` is given. `onStatus` is told how often it has. */
export const useStatusPoll = (
  id: PaymentTransaction['id'] | undefined,
  readStatus: (id: PaymentTransaction['id']) => Promise<Status>,
  onStatus: (status: Status, polls: number) => void,
): void => {
  const read = useEffectEvent(readStatus);
  const tell = useEffectEvent(onStatus);
  useEffect(() => {
    if (!id) return;
    let timer: ReturnType<typeof setTimeout>;
    let isOver = false;
    const ask = async (polls: number) => {
      const status = await read(id);
      if (isOver) return;
      if (status === PaymentTransactionStatusEnum.Pending)
        timer = setTimeout(() => void ask(polls + 1), TRANSACTION_POLL_MS);
      tell(status, polls);
    };
    void ask(1);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [id]);
};
