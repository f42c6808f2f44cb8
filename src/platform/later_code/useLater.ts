import { useLayoutEffect, useState } from 'react';

import { loadLater } from './loadLater';

/**
 * What `load` brings, as soon as it is there; a failure is thrown while drawing, for the error boundary. `Suspense`
 * would hold the value back for 300 ms, however soon it comes. `load` is called once.
 */
export const useLater = <Value extends object>(load: () => Promise<Value>, known?: Value): Value | undefined => {
  const [outcome, setOutcome] = useState<{ value?: Value; failure?: Error }>({ value: known });
  const [begin] = useState(() => load);
  const isKnown = outcome.value !== undefined;

  useLayoutEffect(() => {
    if (isKnown) return;
    loadLater(begin).then(
      (value) => setOutcome({ value }),
      (failure: Error) => setOutcome({ failure }),
    );
  }, [begin, isKnown]);

  if (outcome.failure) throw outcome.failure;
  return outcome.value;
};
