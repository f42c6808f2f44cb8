import { toASCII } from 'punycode/punycode.js';

import { readAddress } from '@/platform/links/readAddress';

/** A page's host, to show whose page it is. Phones keep a Cyrillic "с", with which a host would read like another. */
export const hostOf = (address: string): string | undefined => {
  const host = readAddress(address)?.host;
  return host && toASCII(host.normalize('NFKC').toLowerCase());
};
