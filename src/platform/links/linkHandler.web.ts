import type { LinkHandler } from './types';

const isForNewTab = (address: string) => /^https?:/i.test(address);

export const linkHandler: LinkHandler = {
  canOpen: (address) => Promise.resolve(URL.canParse(address) && /^(https?|mailto|tel|sms):/i.test(address)),

  async open(address) {
    if (!isForNewTab(address)) return location.assign(address);
    const tab = window.open(address, '_blank');
    // Tabs open only soon after a press.
    if (!tab) throw new Error('The browser did not open a new tab');
    tab.opener = null;
  },
};
