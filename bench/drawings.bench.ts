import type { Page } from '@playwright/test';
import type { Measurement } from './Measurement';
import { ratioInTurns } from './ratioInTurns';
import { withDrawings } from './withDrawings';
import { workOf } from './workOf';
import { workOfScrolling } from './workOfScrolling';

/** Adds a reading to the chart with each frame. */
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
  // Opens a new list, which begins at its top.
  await page.evaluate(async (name) => {
    await show('nothing');
    await show(name, 500);
  }, list);
  return workOfScrolling(page);
};

export const measurements: Measurement[] = [
  {
    name: 'a new reading in a chart of 1,000, against one in a chart of 10',
    limit: 1.6,
    ratio: () => withDrawings((page) => ratioInTurns(growChart(page, 1000), growChart(page, 10))),
  },
  {
    name: 'scrolling 500 list rows, against plain texts',
    limit: 1.8,
    ratio: () => withDrawings((page) => ratioInTurns(scrollList(page, 'items'), scrollList(page, 'texts'))),
  },
];
