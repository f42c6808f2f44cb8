import { useEffect, useEffectEvent, useState } from 'react';

import { geolocation } from '@/platform/geolocation/geolocation';
import { GeolocationErrorCode, type Position, type PositionAnswer } from '@/platform/geolocation/types';

import { MapTestID } from './testIds';
import { useWarnOfNoPosition } from './useWarnOfNoPosition';

/** Where the user was when the map opened or last looked for them. `isRefused`: they don't share it. */
export const useUserPosition = () => {
  const [found, setFound] = useState<{ position?: Position; isRefused: boolean }>({ isRefused: false });
  const warn = useWarnOfNoPosition();
  const setPosition = (position: Position) => setFound({ position, isRefused: false });
  const take = useEffectEvent(({ position, error }: PositionAnswer) => {
    if (position) return setPosition(position);
    if (error !== GeolocationErrorCode.PERMISSION_DENIED || found.isRefused) return;
    setFound({ isRefused: true });
    warn(error, MapTestID.NO_LOCATION_PERMISSION_TOAST);
  });
  const isKnown = found.position !== undefined;
  useEffect(() => (isKnown ? undefined : geolocation.watchPosition((answer) => take(answer))), [isKnown]);
  return { ...found, setPosition };
};
