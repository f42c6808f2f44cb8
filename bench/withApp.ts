import type { BrowserContext } from '@playwright/test';
import { openChromium } from '../e2e/harness/openChromium';
import { type RoadBackend, startBackend } from '../e2e/harness/startBackend';
import { IN_BERLIN } from '../e2e/harness/whereabouts';
import { buildForBrowser } from '../scripts/buildForBrowser';

export const ANNA = 'anna@charge.demo';

export interface App {
  backend: RoadBackend;
  /** A browser with an empty cache, in which Anna is signed in. */
  newPhone: () => Promise<BrowserContext>;
}

/** Measures something of the built app, with a backend and a browser of its own. */
export const withApp = async (measure: (app: App) => Promise<number>): Promise<number> => {
  const backend = await startBackend({ webRoot: await buildForBrowser() });
  const browser = await openChromium();
  const newPhone = async () =>
    browser.newContext({
      baseURL: backend.url,
      viewport: { width: 390, height: 844 },
      ...IN_BERLIN,
      storageState: await backend.browserState(ANNA, { 'operator.country': 'DE' }),
    });
  try {
    return await measure({ backend, newPhone });
  } finally {
    await Promise.all([browser.close(), backend.close()]);
  }
};
