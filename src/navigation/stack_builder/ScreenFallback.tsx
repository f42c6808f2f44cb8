import { useRef } from 'react';

import { ErrorFallback } from '@/app/error_boundary/ErrorFallback';
import type { ErrorFallbackProps } from '@/app/error_boundary/ErrorFallbackProps';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

/** A tab's first screen never closes; so coming back to one that has failed is another try. */
export const ScreenFallback = (failure: ErrorFallbackProps) => {
  const wasLeft = useRef(false);
  useFocusCallbacks({
    onBlur: () => {
      wasLeft.current = true;
    },
    onFocus: () => wasLeft.current && failure.onReset(),
  });
  return <ErrorFallback {...failure} />;
};
