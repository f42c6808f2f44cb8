import { useEffect } from 'react';

import { answerOf } from '@/app/cache/answerOf';
import { selectMainAreaReads } from '@/app/first_reads/firstReads';
import { keepRead } from '@/app/first_reads/keepRead';
import { useAppSelector, useAppStore } from '@/app/state/hooks';
import type { RootState } from '@/app/state/RootState';
import { useTryAgain } from '@/app/state/useTryAgain';

const indispensable = (state: RootState) =>
  selectMainAreaReads(state)
    .filter((read) => read.isIndispensable)
    .map(({ question, mayBeMissing }) => ({ question, mayBeMissing, ...question.answer(state) }))
    .filter(({ mayBeMissing, error }) => !mayBeMissing || ![403, 404].includes(answerOf(error).status ?? 0));
const failed = (state: RootState) => indispensable(state).filter(({ status }) => status === 'rejected');

/** Reads what many screens need before any of them asks. The answers stay in the cache; here nobody looks at them. */
export const useFetchRequiredInitialData = (): void => {
  const store = useAppStore();
  useEffect(() => keepRead(store, selectMainAreaReads), [store]);

  const failure = useAppSelector((state) =>
    failed(state)
      .map(({ requestId }) => requestId)
      .join(' '),
  );
  const isDone = useAppSelector((state) => indispensable(state).every(({ status }) => status === 'fulfilled'));
  useTryAgain({ failure, isDone }, () => {
    for (const { question } of failed(store.getState())) void store.dispatch(question.askAgain());
  });
};
