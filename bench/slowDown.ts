import type { Page } from '@playwright/test';

/** As a cheap phone is, four times. */
export const slowDown = async (page: Page): Promise<void> => {
  await (await page.context().newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: 4 });
};
