import type { Page } from '@playwright/test';
import { exactButton, text } from '../harness/locators';
import { expect, road } from '../harness/road';

const start = (page: Page) => page.getByTestId('start-session-container-start-charging-button');

road.use({ driver: 'anna@charge.demo', stored: { 'operator.country': 'DE' }, speed: 10 });

road('a price that has changed while its page is open is seen before anything is paid', async ({ page, backend }) => {
  await page.goto('/myBalance/topUpBalance/1');
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('10,00');
  await backend.changeOperator('DE', {
    topUpPackages: [{ id: 1, price: 20, currencyId: 1, operatorCountry: 'DE' }],
  });
  await page.getByRole('checkbox', { name: /Balance Terms/ }).click();
  await exactButton(page, 'Buy').dblclick();
  await expect(dialog).toContainText('20,00');
  expect(await backend.books()).toEqual([]);
  await exactButton(page, 'Buy').click();
  await expect(page.getByText(/You have topped up 20,00/)).toBeVisible();

  await page.goto('/public/cs/400101');
  await expect(text(page, '0,640 €')).toBeVisible();
  await backend.changeTariff(2, { priceForEnergy: 1.64 });
  await expect(start(page)).toBeEnabled();
  await start(page).dblclick();
  await expect(page.getByRole('alert').filter({ hasText: '1,640 €' })).toBeVisible();
  await page.screenshot({ path: '/tmp/op-start.png', fullPage: true });
  expect(await backend.requests('POST', '/app/session/start')).toEqual([]);
  await start(page).click();
  await expect(page.getByTestId('charging-container-status')).toHaveText('Charging');
});
