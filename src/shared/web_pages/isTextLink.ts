import { isWebAddress } from '@/app/routes/isWebAddress';

/** Whether a link in a text may be opened. Other schemes could run code or reach into the device. */
export const isTextLink = (address: string): boolean => isWebAddress(address) || /^(mailto|tel):/i.test(address);
