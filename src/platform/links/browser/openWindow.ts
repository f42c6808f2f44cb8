import { readAddress } from '../readAddress';

/** A window may open only web pages: other schemes start programs, and "javascript:" runs code in our own page. */
export const isForWindow = (address: string | URL): boolean =>
  /^https?:/i.test(String(address)) && readAddress(address) !== undefined;

/** Null where the address is no web page, or the browser opens windows only after a press. */
export const openWindow = (address: string | URL, features?: string): Window | null =>
  isForWindow(address) ? window.open(address, '_blank', features) : null;
