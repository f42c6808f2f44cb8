import { test } from '@playwright/test';
import { require as load } from 'tsx/cjs/api';
import { pressWhenReady } from './pressWhenReady';
import type * as BackendModule from './startBackend';
import { watchForErrors } from './watchForErrors';

// The test runner's own loader can't read all packages that the backend uses.
const { startBackend } = load('./startBackend.ts', __filename) as typeof BackendModule;

/** What a road may set with `road.use({ … })`, beside the browser's own settings (`colorScheme`, `locale`, …). */
export interface RoadOptions {
  /** Who is signed in when the app opens; nobody when missing. */
  driver: `${string}@charge.demo` | undefined;
  /** What the app has kept from earlier runs, by its storage key. */
  stored: BackendModule.StoredValues;
  /** The moment at which the road begins, for the app and its backend; real time when missing. */
  startsAt: string | undefined;
  /** How much faster than life sessions and chargers run. */
  speed: number;
  /** Matches the errors in the console that belong to the road; any other fails it. */
  expectedErrors: RegExp | undefined;
}

/** A test that walks through the built app in a real browser, with a backend and a browser profile of its own. */
export const road = test.extend<RoadOptions & { backend: BackendModule.RoadBackend }>({
  driver: [undefined, { option: true }],
  stored: [{}, { option: true }],
  startsAt: [undefined, { option: true }],
  speed: [1, { option: true }],
  expectedErrors: [undefined, { option: true }],

  backend: async ({ speed, startsAt }, provide) => {
    const backend = await startBackend({ speed, startsAt, webRoot: process.env.WEB_ROOT });
    await provide(backend);
    await backend.close();
  },

  baseURL: async ({ backend }, provide) => provide(backend.url),

  storageState: async ({ backend, driver, stored }, provide) => provide(await backend.browserState(driver, stored)),

  page: async ({ page, startsAt, expectedErrors }, provide, result) => {
    pressWhenReady(page);
    const errors = watchForErrors(page, expectedErrors);
    if (startsAt) await page.clock.install({ time: startsAt });
    await provide(page);
    // The last step may have caused an error that is yet to be reported.
    if (!page.isClosed()) await page.evaluate(() => undefined);
    if (result.status === result.expectedStatus) errors.check();
    else console.log(errors.lastLines());
  },
});

export { expect } from '@playwright/test';
