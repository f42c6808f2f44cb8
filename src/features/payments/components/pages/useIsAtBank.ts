import { useEffect, useId } from 'react';

import { useLastingWork } from '@/app/state/useLastingWork';

/** Counts as lasting work while the user is on the bank's page, for which they may have to leave the app. */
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
