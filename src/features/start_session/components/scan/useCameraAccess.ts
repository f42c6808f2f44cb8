import { useCallback, useEffect, useState } from 'react';

import { useOnForeground } from '@/app/state/useOnForeground';
import { hasCameraAccess } from '@/platform/camera/cameraAccess';

/** Asks for the camera once; nothing until it is known. Whoever comes back from the settings may have allowed it. */
export const useCameraAccess = (isWanted: boolean) => {
  const [isGranted, setGranted] = useState<boolean>();
  const check = useCallback(
    (mayAsk: boolean) => {
      if (isWanted) void hasCameraAccess(mayAsk).then(setGranted);
    },
    [isWanted],
  );
  useEffect(() => check(true), [check]);
  useOnForeground(() => isGranted === false && check(false));
  return { isGranted, askAgain: () => check(true) };
};
