import { toASCII } from 'punycode/punycode.js';

import { readAddress } from '@/platform/links/readAddress';

/** Whose page it is. Phones leave a Cyrillic "с" as it stands, and its host would read like one with a "c". */
export const hostOf = (address: string): string | undefined => {
  const host = readAddress(address)?.host;
  return host && toASCII(host.normalize('NFKC').toLowerCase());
};
