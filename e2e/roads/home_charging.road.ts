import type { Page } from '@playwright/test';
import { card } from '../../local_backend/seeds/drivers';
import { expect, road } from '../harness/road';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const confirm = (page: Page) => button(page, 'Confirm').click();
const openHome = async (page: Page, url = '') => {
  await page.goto(`${url}/`);
  await page.getByRole('tab', { name: 'Home Charging' }).click();
};
const fromMenu = async (page: Page, entry: string) => {
  await button(page, 'Settings').click();
  await page.getByRole('dialog').getByRole('button', { name: entry }).click();
};
const swipeTo = (page: Page, place: number) =>
  page
    .getByTestId('personalCharging-carousel')
    .evaluate((row, index) => row.scroll({ left: index * row.clientWidth }), place);

const stored = { 'operator.country': 'DE' };
road.use({
  driver: 'anna@charge.demo',
  stored,
  timezoneId: 'Europe/Berlin',
  speed: 10,
  expectedErrors: /status of (404|403|422)/,
});

road(
  'a tap starts the night’s charge, which outlasts a lost connection, is boosted and stopped',
  async ({ page, backend }) => {
    await backend.changeCharger(601, { record: { smart_charging: { enabled: true, mode: 'solar' } } });
    await openHome(page);
    await button(page, /Tap/).dblclick();
    await button(page, /^Boost/).click();
    await confirm(page);
    await expect(button(page, /^Boost/)).toBeHidden();
    await expect(page.getByText(/^[\d.,]+ kW$/).last()).toBeVisible();

    await backend.setHomeEvseStatus(601, 'no_connection');
    await expect(page.getByTestId('personalCharging-page-601').getByText('No connection')).toBeVisible();
    await backend.setHomeEvseStatus(601, 'charging');
    await button(page, /^Stop/).click();

    await expect(page.getByText('Charging complete!')).toBeVisible();
    await page.getByRole('switch', { name: 'Mark as Personal' }).click();
    await expect(page.getByRole('switch', { name: 'Mark as Personal' })).toBeChecked();
    await button(page, /Unlock/).click();
    await expect(button(page, /Unlock/)).toBeDisabled();
    await button(page, 'Close').click();
    await expect(button(page, /Tap/)).toBeVisible();
    expect(await backend.requests('POST', '/app/session/start')).toHaveLength(1);
  },
);

road('the owner names the charger, updates its firmware and gives another one up', async ({ page }) => {
  await openHome(page);
  await fromMenu(page, 'Configuration');
  await button(page, /Name/).click();
  await page.getByRole('textbox').fill('Carport');
  await button(page, 'Save Changes').click();
  await expect(button(page, /Time Zone/)).toBeVisible();
  await button(page, 'Back').click();
  await expect(heading(page, 'Carport')).toBeVisible();

  await button(page, 'Update').click();
  await confirm(page);
  await expect(page.getByText('2.13.2')).toBeVisible();
  await button(page, 'Update').click();
  await confirm(page);
  await expect(page.getByText('2.14.0')).toBeVisible();
  await expect(button(page, 'Update')).toBeHidden();
  await button(page, 'Back').click();

  // A page that has just come back into view takes its place again.
  await expect(async () => {
    await swipeTo(page, 2);
    await expect(page.getByText('Shared by: Dora')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await fromMenu(page, 'Remove');
  await confirm(page);
  await expect(heading(page, 'Holiday Home')).toBeVisible();
});

road('a guest asks by the owner’s link, is let in, charges and is stopped', async ({ page, backend, browser }) => {
  await backend.changeCharger(601, { shares: [] });
  await backend.changeUser('dora@charge.demo', { paymentMethods: [card(290, 'Visa 4242', 'visa')] });
  await openHome(page);
  await fromMenu(page, 'Shared Access');
  await expect(page.getByText("You haven't shared your charger")).toBeVisible();
  await button(page, 'Add Member').click();
  const link = await page.getByRole('img', { name: /share-code/ }).getAttribute('aria-label');

  const guest = await browser.newPage({ storageState: await backend.browserState('dora@charge.demo', stored) });
  await guest.goto(`${link?.replace(/\d+$/, '1')}`);
  await expect(guest.getByText('This link has expired.')).toBeVisible();
  await guest.goto(`${link}`);

  await page.getByRole('link', { name: /Pending access request/ }).click();
  await button(page, /^Dora.*Pending/).click();
  await button(page, 'Accept').click();
  await expect(page.getByText('Approved')).toBeVisible();
  await button(page, 'Back').click();

  await openHome(guest, backend.url);
  await button(guest, /Tap/).click();
  await expect(page.getByText(/Occupied by Dora/)).toBeVisible();
  await button(page, 'Stop').click();
  await expect(guest.getByText('Charging complete!')).toBeVisible();
  await guest.close();
});
