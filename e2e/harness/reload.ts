import { expect, type Page } from '@playwright/test';

/** Where the app goes back in the browser's history at the same moment, that breaks the reload off: it is made again. */
export const reload = (page: Page) => expect(() => page.reload()).toPass();
