import { useRef } from 'react';

import { ErrorFallback } from '@/app/error_boundary/ErrorFallback';
import type { ErrorFallbackProps } from '@/app/error_boundary/ErrorFallbackProps';
import { NotLoadedError } from '@/platform/later_code/NotLoadedError';
import { GenericError } from '@/shared/error_page/GenericError';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

/** In place of a screen that has failed. A tab's first screen never closes, so coming back to it is another try. */
export const ScreenFallback = (failure: ErrorFallbackProps) => {
  const wasLeft = useRef(false);
  useFocusCallbacks({
    onBlur: () => {
      wasLeft.current = true;
    },
    onFocus: () => wasLeft.current && failure.onReset(),
  });
  if (failure.error instanceof NotLoadedError) return <GenericError onRetry={failure.onReset} />;
  return <ErrorFallback {...failure} />;
};
