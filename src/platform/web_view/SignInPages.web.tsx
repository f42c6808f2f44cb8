import { useEffect, useEffectEvent, useState } from 'react';

import { openWindow } from '../links/browser/openWindow';
import type { SignInPagesProps } from './types';

const LOOK_MS = 50;

/** Undefined while the window shows a page of another origin. */
const addressIn = (popup: Window): string | undefined => {
  try {
    return popup.location.href;
  } catch {
    return undefined;
  }
};

/**
 * The pages of an identity provider, in a window of their own. Where a frame is, only its page tells; where a window
 * is, the browser itself tells once the window is back on the app's own origin.
 */
export const SignInPages = ({ address, onNavigation, renderOpener }: SignInPagesProps) => {
  const [popup, setPopup] = useState<Window | null>(null);
  // Called twice, as a phone's web view does.
  const tell = useEffectEvent((url: string) => [true, false].forEach((isLoading) => onNavigation({ url, isLoading })));

  useEffect(() => {
    if (!popup) return undefined;
    let last: string | undefined;
    const watch = setInterval(() => {
      const url = addressIn(popup);
      if (url && url !== last) tell(url);
      last = url;
    }, LOOK_MS);
    return () => {
      clearInterval(watch);
      popup.close();
    };
  }, [popup]);

  return renderOpener(() => {
    if (popup && !popup.closed) popup.focus();
    else setPopup(openWindow(address, 'popup,width=480,height=720'));
  });
};
