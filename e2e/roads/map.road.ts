import type { Page } from '@playwright/test';
import { button } from '../harness/locators';
import { reload } from '../harness/reload';
import { expect, road } from '../harness/road';

const ALEXANDERPLATZ = 1001;
const pins = (page: Page) => page.getByTestId(/^marker-pin-/);
const markers = (page: Page) => page.getByTestId(/^marker-/);

road.use({
  driver: 'anna@charge.demo',
  stored: { 'operator.country': 'DE' },
  // A faulted EVSE can't start.
  expectedErrors: /status of 404 .*\/session\/start/,
});

road(
  'the map goes to the nearest charger, whose drawer follows its EVSEs and leads to the start',
  async ({ page, backend }) => {
    await backend.changeOperator('DE', { global: { features: { pins: { isGroupingEnabled: false } } } });
    await page.goto('/');
    await expect(page.getByText('Sketch map')).toBeVisible();
    await expect.poll(async () => (await backend.requests('GET', '/app/pins')).length).toBeGreaterThan(1);
    // From the press on the map finds no pins, as after a pan to another region.
    const noPins = await backend.hold({ verb: 'GET', path: '/app/pins', status: 200, body: { pins: [] }, times: 100 });
    await page.getByTestId(`marker-pin-${ALEXANDERPLATZ}`).click();
    await noPins.letGo();
    await expect(page.getByText(/^0,\d km$/)).toBeVisible();
    await expect(pins(page)).toHaveCount(0);

    await button(page, /CCS.*$/)
      .first()
      .click();
    const card = page.getByTestId('zones').getByRole('button', { name: /400101/ });
    await expect(card).toContainText('available');
    await backend.changeEvse('400101', { status: 'faulted' });
    // The card sinks to the end of the list, and a press on a card that still moves may be lost.
    await expect(page.getByTestId('zones').getByRole('button').last()).toContainText('faulted');
    await card.scrollIntoViewIfNeeded();
    await card.click();
    await expect(page.getByTestId('start-session-container-back-button')).toBeVisible();
  },
);

road.describe('without a position', () => {
  road.use({ permissions: [] });

  road(
    'it shows the operator’s region; filters thin it out and outlast a restart',
    async ({ page, context, backend }) => {
      await page.goto('/');
      await expect(page.getByTestId('no-location-permission')).toBeVisible();
      await expect(markers(page).first()).toBeAttached();

      await page.getByTestId('public-charging-open-filters-drawer').click();
      await page.getByRole('checkbox', { name: 'Type AC' }).click();
      await page.getByText('Type DC').click();
      await expect(page.getByRole('checkbox', { name: 'Type DC' })).toBeChecked();
      await page.getByTestId('map-filters-apply-button').click();
      await expect(page.getByTestId('map-filters-apply-button')).toBeHidden();

      await backend.forgetRequests();
      await reload(page);
      await expect
        .poll(async () => (await backend.requests('GET', '/app/pins'))[0]?.query)
        .toContain('current_type=dc');
      await expect(pins(page).first()).toContainText('DC');

      await context.grantPermissions(['geolocation']);
      await expect(page.getByTestId('user-position')).toBeInViewport();
    },
  );
});

road('favourites come page by page, lead to the map, and can be removed', async ({ page, backend }) => {
  const ids = await backend.addLocations(31);
  // The pins of the first page no longer exist.
  const gone = Array.from({ length: 15 }, (_, index) => 9_000_000 + index);
  await backend.changeUser('anna@charge.demo', {
    favourites: [...gone, ...ids].map((id) => ({ id, evseIds: [], isFavorite: true })),
  });
  await page.goto('/favorites');
  await button(page, 'More options: Place 1').first().click();
  await button(page, 'Remove').click();
  await page.getByTestId('payment-methods-delete-confirmation-confirm-button').click();
  await expect(page.getByText('Place 1', { exact: true })).toBeHidden();

  await page.getByText('Place 2', { exact: true }).hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(page.getByText('Place 31')).toBeVisible({ timeout: 300 });
  }).toPass();
  await page.getByText('Place 31').click();
  await expect(button(page, 'Added to favorites')).toBeInViewport();
  await expect(markers(page)).toHaveCount(1);
});

road.describe('in a tall window', () => {
  road.use({ viewport: { width: 600, height: 1500 }, expectedErrors: /ERR_INTERNET_DISCONNECTED/ });

  road('favourites page on, and stay when a removal finds no network', async ({ page, context, backend }) => {
    const ids = await backend.addLocations(16);
    await backend.changeUser('anna@charge.demo', {
      favourites: ids.map((id) => ({ id, evseIds: [], isFavorite: true })),
    });
    await page.goto('/favorites');
    await page.getByText('Place 2', { exact: true }).hover();
    await expect(async () => {
      await page.mouse.wheel(0, 2000);
      await expect(page.getByText('Place 16')).toBeVisible({ timeout: 300 });
    }).toPass();

    await button(page, 'More options: Place 16').click();
    await button(page, 'Remove').click();
    await context.setOffline(true);
    await page.getByTestId('payment-methods-delete-confirmation-confirm-button').click();
    await expect(page.getByText('Failed to remove')).toBeVisible({ timeout: 20_000 });
    await expect(page.getByRole('progressbar')).toHaveCount(0, { timeout: 20_000 });
    await expect(button(page, 'More options: Place 16')).toBeVisible();
  });
});

road('the locate button finds a driver who has moved on', async ({ page, context, backend }) => {
  await page.goto('/');
  await expect(page.getByTestId('user-position')).toBeInViewport();
  await context.setGeolocation({ latitude: 48.1, longitude: 11.5 });
  await page.getByTestId('map-locate-button').click();
  await expect.poll(async () => (await backend.requests('GET', '/app/pins')).at(-1)?.query).toContain('minLatitude=48');
  await expect(page.getByTestId('user-position')).toBeInViewport();
});
