import { useCallback, useEffect, useState } from 'react';

import { useOnForeground } from '@/app/state/useOnForeground';
import { hasCameraAccess } from '@/platform/camera/cameraAccess';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

/** Asks for the camera once. Whoever comes back may have allowed it, or closed the app that held it. */
export const useCameraAccess = (isWanted: boolean) => {
  const [isUsable, setUsable] = useState<boolean>();
  const check = useCallback(
    (mayAsk: boolean) => {
      if (isWanted) void hasCameraAccess(mayAsk).then(setUsable);
    },
    [isWanted],
  );
  const lookAgain = () => isUsable === false && check(false);
  useEffect(() => check(true), [check]);
  useOnForeground(lookAgain);
  useFocusCallbacks({ onBlur: lookAgain });
  return {
    /** Nothing until it is known. */
    isUsable,
    askAgain: () => check(true),
    /** It is allowed, but doesn't start. */
    giveUp: () => setUsable(false),
  };
};
