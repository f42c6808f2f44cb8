import { expect, type Page } from '@playwright/test';

/** Goes back from a screen that closes the one below it too. The browser's history follows a moment after the screens. */
export const goBackByTwo = async (page: Page) => {
  const place = () => page.evaluate(() => navigation.currentEntry?.index);
  const start = (await place()) ?? 0;
  await page.goBack();
  await expect.poll(place).toBe(start - 2);
};
