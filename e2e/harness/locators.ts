import type { Page } from '@playwright/test';

type Words = string | RegExp;

export const button = (page: Page, name: Words) => page.getByRole('button', { name });

export const exactButton = (page: Page, name: Words) => page.getByRole('button', { name, exact: true });

export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true }).first();

/** Screens that others cover still have their texts, so only visible ones count. */
export const text = (page: Page, words: Words) => page.getByText(words).filter({ visible: true }).first();

export const mapTab = (page: Page) => page.getByRole('tab', { name: 'Find Charger' });

/** Presses a link on a page of the bank or the processor, be it a screen or the processor's sheet. */
export const pressOnPage = async (page: Page, name: Words): Promise<void> => {
  const frame = page.locator('iframe');
  // Playwright waits until the link stands still on its page, but that page may still be sliding in.
  await frame.click({ trial: true });
  await frame.contentFrame().getByRole('link', { name }).click();
};
