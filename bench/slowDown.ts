import type { Page } from '@playwright/test';

/** Slows the page down four times, to the speed of a cheap phone. */
export const slowDown = async (page: Page): Promise<void> => {
  await (await page.context().newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: 4 });
};
