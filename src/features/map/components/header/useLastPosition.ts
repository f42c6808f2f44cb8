import { type RefObject, useEffect, useRef } from 'react';

import { type Position, watchPosition } from '@/platform/geolocation/watchPosition';

/** Where the device was seen last; empty while that isn't known. */
export const useLastPosition = (): RefObject<Position | undefined> => {
  const last = useRef<Position>(undefined);
  useEffect(
    () =>
      watchPosition((position) => {
        last.current = position;
      }),
    [],
  );
  return last;
};
