import { readAddress } from '../readAddress';

/** What a browser may be led to. Any other scheme starts a program, and "javascript:" one of the page's own. */
export const isForWindow = (address: string | URL): boolean =>
  /^https?:/i.test(String(address)) && readAddress(address) !== undefined;

/** Nothing where the address is no web page, or the browser wants a press first. */
export const openWindow = (address: string | URL, features?: string): Window | null =>
  isForWindow(address) ? window.open(address, '_blank', features) : null;
