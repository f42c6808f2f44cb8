import { isWebAddress } from '@/app/routes/isWebAddress';

/** What a link in a text may lead to. Anything else could run code or reach into the device. */
export const isTextLink = (address: string): boolean => isWebAddress(address) || /^(mailto|tel):/i.test(address);
