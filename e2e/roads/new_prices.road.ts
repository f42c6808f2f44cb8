import type { Locator, Page } from '@playwright/test';
import { plans } from '../../local_backend/seeds/plans';
import { expectCharging } from '../harness/expectCharging';
import { exactButton, text } from '../harness/locators';
import { expect, road } from '../harness/road';
import { setVisibility } from '../harness/setVisibility';

/** The button is busy for a moment after a change, so that the new price is seen before a press. */
const isReady = (button: Locator) => expect(button).toHaveAttribute('aria-busy', 'false');
const start = (page: Page) => page.getByTestId('start-session-container-start-charging-button');

/** Holds the app's requests until the change is made: so the app showed the old price when it was pressed. */
const changeDuring = async (page: Page, press: () => Promise<void>, change: () => Promise<void>) => {
  const waiting: (() => void)[] = [];
  await page.route('**/api/v1/**', async (route) => {
    await new Promise<void>((letGo) => waiting.push(letGo));
    await route.fallback();
  });
  await press();
  await expect.poll(() => waiting.length).toBeGreaterThan(0);
  await change();
  await page.unrouteAll();
  waiting.forEach((letGo) => letGo());
};

road.use({ driver: 'anna@charge.demo', stored: { 'operator.country': 'DE' }, speed: 10 });

road('a price that has changed while its page is open is seen before anything is paid', async ({ page, backend }) => {
  await page.goto('/myBalance/topUpBalance/1');
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('10,00');
  await page.getByRole('checkbox', { name: /Balance Terms/ }).click();
  await changeDuring(
    page,
    () => exactButton(page, 'Buy').dblclick(),
    () => backend.changeOperator('DE', { topUpPackages: [{ id: 1, price: 20, currencyId: 1, operatorCountry: 'DE' }] }),
  );
  await expect(page.getByRole('alert').filter({ hasText: 'Pricing: 20,00 €' })).toBeVisible();
  await expect(dialog).toContainText('20,00');
  await isReady(exactButton(page, 'Buy'));
  expect(await backend.books()).toEqual([]);
  await exactButton(page, 'Buy').click();
  await expect(page.getByText(/You have topped up 20,00/)).toBeVisible();

  await page.goto('/');
  await page.getByRole('button', { name: 'More options' }).click();
  await page.getByRole('button', { name: /Commuter/ }).click();
  await exactButton(page, 'View Plans Overview').click();
  const city = page.getByRole('button', { name: /^City/ });
  await city.click();
  await expect(city).toContainText('9,90 €');
  await exactButton(page, 'Switch Plan').click();
  await page.getByRole('checkbox', { name: /Subscription Terms/ }).click();
  await changeDuring(
    page,
    () => exactButton(page, 'Confirm').click(),
    () => backend.changeOperator('DE', { plans: plans('DE', 1).map((plan) => ({ ...plan, price: 19.9 })) }),
  );
  await expect(dialog).toHaveCount(0);
  await expect(page.getByRole('alert').filter({ hasText: 'City: 19,90 €' })).toBeVisible();
  await expect(city).toContainText('19,90 €');
  expect(await backend.requests('POST', '/app/subscriptions/activate')).toEqual([]);

  await page.goto('/public/cs/400101');
  await expect(text(page, '0,640 €')).toBeVisible();
  await setVisibility(page, 'hidden');
  await backend.changeTariff(2, { priceForEnergy: 0.9 });
  await setVisibility(page, 'visible');
  await expect(text(page, '0,900 €')).toBeVisible();

  await page.goto('/public/cs/400101');
  await expect(start(page)).toBeEnabled();
  await changeDuring(
    page,
    () => start(page).dblclick(),
    () => backend.changeTariff(2, { priceForEnergy: 1.64 }),
  );
  await expect(page.getByRole('alert').filter({ hasText: '1,640 €' })).toBeVisible();
  expect(await backend.requests('POST', '/app/session/start')).toEqual([]);
  await isReady(start(page));
  await start(page).click();
  await expectCharging(page);
});
