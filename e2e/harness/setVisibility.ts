import type { Page } from '@playwright/test';

/** Puts the app in the background, or back in front. */
export const setVisibility = (page: Page, value: DocumentVisibilityState): Promise<void> =>
  page.evaluate((state) => {
    Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, value);
