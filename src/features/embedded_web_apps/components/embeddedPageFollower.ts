import { isWebAddress } from '@/app/routes/isWebAddress';
import type { EmbeddedApp } from '@/backend_client';

import { getDomainFromUrl } from '../data/pageAddresses';

/**
 * Follows an embedded app by the addresses that the web view reports. The app's home is the host of its own address, or
 * the one to which that redirects by itself. Pages to which the user goes on are never home.
 */
export const embeddedPageFollower = ({ url, closeUrl, backUrl }: Pick<EmbeddedApp, 'url' | 'closeUrl' | 'backUrl'>) => {
  let homeHost = getDomainFromUrl(url);
  let isSettled = false;
  let isRepeated = false;

  return {
    isHome: (address: string): boolean => isWebAddress(address) && getDomainFromUrl(address) === homeHost,

    /** Whether this address closes the app or leads back. The web view reports an address more than once. */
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
