import { chromium, type Page } from '@playwright/test';
import { chromiumOptions } from '../e2e/harness/chromiumOptions';
import { createLocalBackend } from '../local_backend/createLocalBackend';
import { buildForBrowser } from '../scripts/buildForBrowser';
import { buildPage } from './buildPage';
import type { Measurement } from './Measurement';
import { ratioInTurns } from './ratioInTurns';
import { workOf } from './workOf';

const drawings = buildForBrowser().then((webRoot) => buildPage('drawings', webRoot));

/** One reading more with each frame. */
const growChart = (page: Page, readings: number) => async (): Promise<number> => {
  await page.evaluate((amount) => show('chart', amount), readings);
  return workOf(page, () =>
    page.evaluate(async (amount) => {
      for (let more = 1; more <= 60; more += 1) {
        await show('chart', amount + more);
        await new Promise(requestAnimationFrame);
      }
    }, readings),
  );
};

const scrollList = (page: Page, list: 'items' | 'texts') => async (): Promise<number> => {
  // A new list begins at its top.
  await page.evaluate(async (name) => {
    await show('nothing');
    await show(name);
  }, list);
  return workOf(page, async () => {
    await page.mouse.move(200, 400);
    for (let step = 0; step < 60; step += 1) {
      await page.mouse.wheel(0, 100);
      await page.evaluate(() => new Promise(requestAnimationFrame));
    }
  });
};

const onPage = async (measure: (page: Page) => Promise<number>): Promise<number> => {
  const server = await createLocalBackend({ webRoot: await drawings, quiet: true });
  const browser = await chromium.launch(chromiumOptions);
  const page = await browser.newPage({ baseURL: server.url, viewport: { width: 390, height: 844 } });
  await page.goto('/');
  await page.waitForFunction(() => 'show' in globalThis);
  const measured = await measure(page);
  await Promise.all([browser.close(), server.close()]);
  return measured;
};

export const measurements: Measurement[] = [
  {
    name: 'a new reading in a chart of 1,000, against one in a chart of 10',
    limit: 2,
    ratio: () => onPage((page) => ratioInTurns(growChart(page, 1000), growChart(page, 10))),
  },
  {
    name: 'scrolling 500 list rows, against plain texts',
    limit: 2.5,
    ratio: () => onPage((page) => ratioInTurns(scrollList(page, 'items'), scrollList(page, 'texts'))),
  },
];
