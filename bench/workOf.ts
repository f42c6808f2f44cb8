import type { Page } from '@playwright/test';

/** How many seconds a page's main thread works for an action, however busy the machine is. */
export const workOf = async (page: Page, action: () => Promise<unknown>): Promise<number> => {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Performance.enable', { timeDomain: 'threadTicks' });
  const worked = async () =>
    (await browser.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration')?.value ?? NaN;
  const before = await worked();
  await action();
  const work = (await worked()) - before;
  await browser.detach();
  return work;
};
