import { expect, type Page } from '@playwright/test';

/** Reloads the page, again if the app stops that by going back in the browser's history at the same moment. */
export const reload = (page: Page) => expect(() => page.reload()).toPass();
