import { type RefObject, useEffect, useRef } from 'react';

import { geolocation } from '@/platform/geolocation/geolocation';
import type { Position } from '@/platform/geolocation/types';

/** Where the device was seen last; empty while that isn't known. */
export const useLastPosition = (): RefObject<Position | undefined> => {
  const last = useRef<Position>(undefined);
  useEffect(
    () =>
      geolocation.watchPosition(({ position }) => {
        last.current = position ?? last.current;
      }),
    [],
  );
  return last;
};
