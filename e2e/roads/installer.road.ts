import { DEMO_PASSWORD } from '../../local_backend/seeds/drivers';
import { button } from '../harness/locators';
import { expect, road } from '../harness/road';

road.use({
  driver: 'anna@charge.demo',
  stored: { 'operator.country': 'DE', 'ble_installer.enabled': 1 },
  expectedErrors: /status of 403/,
});

road('an installer finds a charger, gives it Wi-Fi and sets its fuse', async ({ page, backend }) => {
  await backend.changeNearby({ isOn: false, hasChargers: false });
  await page.goto('/');
  await expect(button(page, 'Enable Bluetooth')).toBeVisible();
  await backend.changeNearby({ isOn: true });
  await button(page, 'Refresh').click();
  await expect(page.getByText('No chargers found')).toBeVisible();
  await backend.changeNearby({ hasChargers: true });
  await button(page, 'Refresh').click();
  await button(page, /Holiday Home.*Offline/).click();

  // A PIN that somebody reads over the user's shoulder would give them the charger.
  await expect(page.getByLabel('Enter PIN')).toHaveAttribute('type', 'password');
  await page.getByLabel('Enter PIN').fill('1111');
  await button(page, 'Submit').click();
  await expect(page.getByText('This PIN is not right.')).toBeVisible();
  await page.getByLabel('Enter PIN').fill('2468');
  await button(page, 'Submit').click();
  await expect(page.getByText('require the charger to be connected')).toBeVisible();

  await backend.changeNearby({ failing: 'networks' });
  await button(page, 'Wi-Fi').click();
  await expect(page.getByText('Unable to connect to charger.')).toBeVisible();
  await backend.changeNearby({ failing: null });
  await button(page, 'Scan Again').click();
  await expect(button(page, /^Home$/)).toBeVisible();

  // If searching for networks fails now, the typed password stays.
  await backend.changeNearby({ failing: 'networks', delayMs: 2000 });
  await button(page, 'Refresh').click();
  await button(page, /^Home$/).click();
  await backend.changeNearby({ delayMs: 0 });
  await expect(page.getByLabel('Password')).toHaveAttribute('autocomplete', 'off');
  await page.getByLabel('Password').fill('not-the-one');
  await button(page, 'Apply').click();
  await expect(page.getByText("Unable to connect to Wi-Fi network 'Home'")).toBeVisible();
  await page.getByLabel('Password').fill(DEMO_PASSWORD);
  await button(page, 'Apply').click();

  await button(page, 'Power Management').click();
  await expect.poll(async () => (await backend.changeNearby({})).connected).toEqual([]);
  await page.getByLabel('Main Fuse Limit').fill('4o');
  await expect(button(page, 'Save Changes')).toBeDisabled();
  await page.getByLabel('Main Fuse Limit').fill('40');
  await button(page, 'Save Changes').click();
  await expect(button(page, 'LED Ring')).toBeVisible();
  const [saved] = await backend.requests('PATCH', '/app/ble-installer/charge-points/602');
  expect(saved?.body).toMatchObject({ pin: '2468', ble_installer: { main_fuse_limit: 40 } });

  await button(page, 'Back').click();
  await expect(button(page, /Holiday Home.*Online/)).toBeVisible();
});
