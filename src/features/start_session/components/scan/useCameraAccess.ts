import { useCallback, useEffect, useState } from 'react';

import { useOnForeground } from '@/app/state/useOnForeground';
import { hasCameraAccess } from '@/platform/camera/cameraAccess';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

/** Asks for the camera once, and checks again on return: it may be allowed by then, or no longer in use. */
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
    /** `undefined` until it is known. */
    isUsable,
    askAgain: () => check(true),
    /** For a camera that is allowed but doesn't start. */
    giveUp: () => setUsable(false),
  };
};
