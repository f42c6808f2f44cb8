import { openWindow } from '../../links/browser/openWindow';
import { IdentityError } from '../types';

export const POPUP_CLOSED = 'popup_closed';

let lastPopup: Window | null = null;

/** As if the user had closed the provider's window. */
export const closePopup = (): void => lastPopup?.close();

/**
 * OAuth 2 in a browser: the provider's page opens in a window of its own and comes back to our address, with its answer
 * behind the "#". Browsers open the window only soon after a press; else this fails and the user has to try again.
 */
export const authorizeInPopup = (page: URL, parameters: Record<string, string>): Promise<URLSearchParams> => {
  const state = crypto.randomUUID();
  page.search = new URLSearchParams({ ...parameters, state, redirect_uri: `${location.origin}/` }).toString();
  const popup = openWindow(page, 'popup,width=480,height=720');
  lastPopup = popup;
  if (!popup) return Promise.reject(new Error('The browser did not open the sign-in page'));

  /** Null while the window shows a page of another origin. */
  const readAnswer = (): URLSearchParams | null => {
    try {
      const { origin, hash } = popup.location;
      return origin === location.origin && hash ? new URLSearchParams(hash.slice(1)) : null;
    } catch {
      return null;
    }
  };

  return new Promise((resolve, reject) => {
    const watch = setInterval(() => {
      const answer = readAnswer();
      if (!answer && !popup.closed) return;
      clearInterval(watch);
      popup.close();
      if (!answer) reject(new IdentityError('The sign-in page was closed', POPUP_CLOSED));
      else if (answer.get('state') !== state) reject(new Error('The answer is not to our question'));
      else if (answer.has('error')) reject(new Error(answer.get('error_description') ?? String(answer.get('error'))));
      else resolve(answer);
    }, 50);
  });
};
