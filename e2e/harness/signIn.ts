import type { Page } from '@playwright/test';
import { DEMO_PASSWORD } from '../../local_backend/seeds/drivers';

/** From the app's first screen to the one that greets this address; needs `stored: { 'operator.country': 'DE' }`. */
export const enterEmail = async (page: Page, email: string): Promise<void> => {
  await page.goto('/');
  await page.getByLabel('E-mail').fill(email);
  await page.getByRole('button', { name: 'Continue with email' }).click();
};

export const enterPassword = async (page: Page, password = DEMO_PASSWORD): Promise<void> => {
  await page.getByLabel('Password').fill(password);
  await page.getByRole('button', { name: 'Login' }).click();
};
