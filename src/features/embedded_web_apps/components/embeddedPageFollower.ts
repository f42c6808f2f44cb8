import { isWebAddress } from '@/app/routes/isWebAddress';
import type { EmbeddedApp } from '@/backend_client';

import { getDomainFromUrl } from '../data/pageAddresses';

/**
 * Goes along with the pages of an embedded app, by what the web view tells of their addresses. The app is at home on the
 * host of its own address, or on the one that this leads to by itself: where the user is led on is nobody's home.
 */
export const embeddedPageFollower = ({ url, closeUrl, backUrl }: Pick<EmbeddedApp, 'url' | 'closeUrl' | 'backUrl'>) => {
  let homeHost = getDomainFromUrl(url);
  let isSettled = false;
  let isRepeated = false;

  return {
    isHome: (address: string): boolean => isWebAddress(address) && getDomainFromUrl(address) === homeHost,

    /** How the user leaves the app with this address, if at all. The web view tells of each address more than once. */
    follow: (address: string, isByUser = false): 'close' | 'back' | null => {
      isSettled ||= isByUser;
      if (!isSettled && isWebAddress(address) && getDomainFromUrl(address) !== homeHost) {
        homeHost = getDomainFromUrl(address);
        isSettled = true;
      }
      if (isRepeated) {
        isRepeated = false;
        return null;
      }
      isRepeated = address === closeUrl || address === backUrl;
      if (address === closeUrl) return 'close';
      return address === backUrl ? 'back' : null;
    },
  };
};
