import type { Page } from '@playwright/test';
import { workOf } from './workOf';

/** 6,000 points down, a step with each frame. */
export const workOfScrolling = (page: Page): Promise<number> =>
  workOf(page, async () => {
    await page.mouse.move(200, 600);
    for (let step = 0; step < 60; step += 1) {
      await page.mouse.wheel(0, 100);
      await page.evaluate(() => new Promise(requestAnimationFrame));
    }
  });
