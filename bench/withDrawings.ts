import type { Page } from '@playwright/test';
import { openChromium } from '../e2e/harness/openChromium';
import { createLocalBackend } from '../local_backend/createLocalBackend';
import { buildPage } from './buildPage';

let built: Promise<string> | undefined;

/** Measures something on the page of `drawings.tsx`. */
export const withDrawings = async (measure: (page: Page) => Promise<number>): Promise<number> => {
  built ??= buildPage('drawings');
  const server = await createLocalBackend({ webRoot: await built, quiet: true });
  const browser = await openChromium();
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await page.goto(server.url);
    await page.waitForFunction(() => 'show' in globalThis);
    return await measure(page);
  } finally {
    await Promise.all([browser.close(), server.close()]);
  }
};
