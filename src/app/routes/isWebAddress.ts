import { readAddress } from '@/platform/links/readAddress';

/** An address that may be opened although it comes from outside: other schemes start programs. */
export const isWebAddress = (address: unknown): address is string =>
  typeof address === 'string' && /^https?:\/\/[^/]/i.test(address) && Boolean(readAddress(address)?.host);
