import { isForWindow, openWindow } from './browser/openWindow';
import { readAddress } from './readAddress';
import type { LinkHandler } from './types';

const isForProgram = (address: string) => /^(mailto|tel|sms):/i.test(address) && readAddress(address) !== undefined;

export const linkHandler: LinkHandler = {
  canOpen: (address) => Promise.resolve(isForWindow(address) || isForProgram(address)),

  async open(address) {
    if (isForProgram(address)) return location.assign(address);
    const tab = openWindow(address);
    // Browsers open a tab only soon after a press.
    if (!tab) throw new Error('The browser did not open a new tab');
    tab.opener = null;
  },
};
