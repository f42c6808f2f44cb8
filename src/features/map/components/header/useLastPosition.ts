import { type RefObject, useEffect, useRef } from 'react';

import { geolocation } from '@/platform/geolocation/geolocation';
import type { Position } from '@/platform/geolocation/types';

/** The device's latest known position. */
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
