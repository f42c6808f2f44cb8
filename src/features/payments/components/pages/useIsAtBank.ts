import { useEffect, useId } from 'react';

import { useLastingWork } from '@/app/state/useLastingWork';

/** Counts as work under way while the user is asked by their bank, for which they may have to leave the app. */
export const useIsAtBank = (): void => {
  const { alone } = useLastingWork(`at the bank ${useId()}`);
  useEffect(() => {
    let end = () => {};
    void alone(
      () =>
        new Promise<void>((resolve) => {
          end = resolve;
        }),
    );
    return () => end();
  }, [alone]);
};
