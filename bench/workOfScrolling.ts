import type { Page } from '@playwright/test';
import { workOf } from './workOf';

const STEPS = 60;
const STEP = 100;

const scrolled = (page: Page): Promise<number> =>
  page.evaluate(() => [...document.querySelectorAll('div')].reduce((sum, { scrollTop }) => sum + scrollTop, 0));

/** 6,000 points down, a step with each frame. */
export const workOfScrolling = async (page: Page): Promise<number> => {
  const before = await scrolled(page);
  const work = await workOf(page, async () => {
    await page.mouse.move(200, 600);
    for (let step = 0; step < STEPS; step += 1) {
      await page.mouse.wheel(0, STEP);
      await page.evaluate(() => new Promise(requestAnimationFrame));
    }
  });
  // A list that doesn't move, or whose rows come late, would seem fast.
  const way = (await scrolled(page)) - before;
  if (way < 0.9 * STEPS * STEP) throw new Error(`The list moved only ${way} points`);
  return work;
};
