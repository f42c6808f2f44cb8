import type { Page } from '@playwright/test';
import { DEMO_PASSWORD } from '../../local_backend/seeds/drivers';
import { button } from '../harness/locators';
import { expect, road } from '../harness/road';
import type { RoadBackend } from '../harness/startBackend';

const GARAGE = '/app/personal/charge-points/601';

const select = (page: Page, name: string) => page.getByRole('combobox', { name });
const choose = async (page: Page, label: string, name: string | RegExp) => {
  await select(page, label).click();
  await page.getByRole('radio', { name, exact: true }).click();
};
const openSettings = async (page: Page) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Home Charging' }).click();
  await button(page, /^Settings$/).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Configuration' }).click();
};
/** Saves and ends in the list again. */
const save = async (page: Page) => {
  await button(page, 'Save Changes').dblclick();
  await expect(button(page, 'Save Changes')).toBeHidden();
};
const sent = async (backend: RoadBackend) => (await backend.requests('PATCH', GARAGE)).map(({ body }) => body);

road.use({
  driver: 'anna@charge.demo',
  stored: { 'operator.country': 'DE' },
  expectedErrors: /status of (404|422|423|500)/,
});

road('the owner sets current, lock and PIN; news and refusals cost no choice', async ({ page, backend }) => {
  await openSettings(page);
  await button(page, 'Power Management').click();
  await choose(page, 'Charger Max Current', '20 A');
  await backend.changeCharger(601, { record: { allowed_max_current_a: 25 } });
  await backend.intervene({ verb: 'PATCH', path: GARAGE, status: 500 });
  await button(page, 'Save Changes').click();
  await expect(page.getByText(/went wrong/i).first()).toBeVisible();
  await backend.forgetRequests();
  await save(page);
  expect(await sent(backend)).toEqual([{ max_current_a: 20, min_charging_current: 6, enable_keep_awake: false }]);

  await button(page, 'Connector Lock').click();
  await page.getByRole('switch').click();
  await backend.intervene({ verb: 'PATCH', path: GARAGE, status: 423 });
  await button(page, 'Save Changes').click();
  await expect(page.getByText(/session/i)).toBeVisible();
  await save(page);

  await button(page, 'Change the PIN').click();
  await page.getByLabel('Current PIN').fill('1111');
  await page.getByLabel('New PIN').fill('0815');
  await button(page, 'Save Changes').click();
  await expect(page.getByText('This is not the present PIN.')).toBeVisible();
  await page.getByLabel('Current PIN').fill('4711');
  await save(page);
  expect((await sent(backend)).at(-1)).toEqual({ old_pin: 4711, new_pin: 815 });
});

road('smart charging: a schedule with its prices, then a tariff behind the postcode', async ({ page, backend }) => {
  const allDay = { start_time: '00:00', end_time: '00:00', price: 0.3247 };
  await backend.changeCharger(601, { record: { track_electricity_cost: [allDay], smart_charging: { enabled: true } } });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Home Charging' }).click();
  // Switched on without a mode, it steers nothing: the car would charge at once.
  const smart = page.getByRole('switch', { name: 'SMART Charging' });
  await expect(smart).not.toBeChecked();
  await smart.click();
  await expect(select(page, 'SMART charging mode')).toContainText('Off');
  await choose(page, 'SMART charging mode', 'Scheduled');
  await page.getByLabel('Price (22:00-06:00)').fill('0');
  await button(page, 'Save Changes').click();
  await expect(page.getByText(/positive|greater/)).toBeVisible();
  await page.getByLabel('Price (22:00-06:00)').fill('12,0');
  await save(page);
  expect(await sent(backend)).toMatchObject([
    {
      smart_charging: { enabled: true, mode: 'schedule', start_time: '22:00', end_time: '06:00' },
      track_electricity_cost: [{ price: 0.3247 }, { start_time: '22:00', price: 0.12 }],
    },
  ]);

  await backend.changeCharger(601, { record: { postcode: 'AB12' } });
  await openSettings(page);
  await button(page, 'SMART Charging').click();
  await expect(page.getByLabel('Price (22:00-06:00)')).toHaveValue('12');
  await choose(page, 'SMART charging mode', 'Dynamic tariffs');
  await expect(page.getByText('There are no prices for this postcode.')).toBeVisible();
  await page.getByLabel('Postal Code').fill('10435');
  await button(page, 'Submit').click();
  await choose(page, 'Dynamic tariffs', 'Half-hourly prices, capped');
  await save(page);

  await button(page, 'SMART Charging').click();
  await expect(select(page, 'Dynamic tariffs')).toContainText('capped');
});

road('notices lead by the keyboard to what they name, with the stored values', async ({ page, backend }) => {
  await backend.changeCharger(601, { record: { timezone: 'Europe/Lisbon' } });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Home Charging' }).click();
  await button(page, /time zone of your charge point/).press('Enter');
  await expect(select(page, 'Charge Point Time Zone')).toContainText('Europe/Lisbon');
  await page.goBack();
  await button(page, /Pending access request/).press('Enter');
  await button(page, /Authentication recommended/).press('Enter');
  await expect(button(page, 'Connector Lock')).toBeVisible();
});

road('the owner gives the charger its Wi-Fi, and no connection is left', async ({ page, backend }) => {
  const connected = async () => (await backend.changeNearby({})).connected;
  await backend.changeNearby({ hasChargers: false });
  await openSettings(page);
  await button(page, 'Wi-Fi').click();
  await expect(button(page, 'Scan Again')).toBeVisible();
  await backend.changeNearby({ hasChargers: true });
  await button(page, 'Scan Again').click();
  await button(page, 'Other').click();
  await page.getByRole('textbox').first().fill('Home');
  await page.getByLabel('Password').fill(DEMO_PASSWORD);
  const report = await backend.hold({ verb: 'POST', path: `${GARAGE}/ble-provisioning` });
  await button(page, 'Apply').click();
  await report.reached();
  await page.getByRole('tab', { name: 'Help' }).click();
  await report.letGo();

  await expect.poll(connected).toEqual([]);
  await expect(page.getByRole('tab', { name: 'Help' })).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('tab', { name: 'Home Charging' }).click();
  await expect(page.getByRole('heading', { name: 'Garage' })).toBeVisible();
});
