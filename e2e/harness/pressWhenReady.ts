import { type Locator, type Page, test } from '@playwright/test';

const PRESSES = ['click', 'dblclick'] as const;

let isTaught = false;

/** Playwright waits for a disabled button. From now on it also waits for one that is loading, which ignores presses. */
export const pressWhenReady = (page: Page): void => {
  if (isTaught) return;
  isTaught = true;
  const locators = Object.getPrototypeOf(page.locator('*')) as Pick<Locator, (typeof PRESSES)[number]>;
  for (const press of PRESSES) {
    const pressAtOnce = locators[press];
    locators[press] = async function pressOnceReady(this: Locator, options) {
      const ready = this.and(this.page().locator(':not([aria-busy="true"])'));
      // The error of a boxed step names the line of the road, not this one.
      await test.step(press, () => pressAtOnce.call(ready, options), { box: true });
    };
  }
};
