import type { Page } from '@playwright/test';
import { expectAccessible } from '../harness/expectAccessible';
import { button } from '../harness/locators';
import { expect, road } from '../harness/road';
import { setVisibility } from '../harness/setVisibility';

const [ALEXANDERPLATZ, TOWN_HALL, KOLLWITZPLATZ] = [1001, 1002, 1076];
const pin = (page: Page, id: number) => page.getByTestId(`marker-pin-${id}`);
const title = (page: Page) => page.getByTestId('start-session-container-charge-point-name-title');

/** Holds the next request to this address until the returned function is called. */
const holdNext = async (page: Page, address: string) => {
  let letGo = () => {};
  const released = new Promise<void>((resolve) => (letGo = resolve));
  let isTaken = false;
  await page.route(address, async (route) => {
    const isFirst = !isTaken;
    isTaken = true;
    if (isFirst) await released;
    await route.continue();
  });
  return letGo;
};

// Without a position the camera stays at the operator's region, with two locations in view.
const region = { latitude: 52.521, longitude: 13.408, zoom: 15 };
road.use({ driver: 'anna@charge.demo', stored: { 'operator.country': 'DE' }, permissions: [] });
road.beforeEach(({ backend }) => backend.changeOperator('DE', { global: { region } }));

road.describe('with a backend that fails', () => {
  road.use({ expectedErrors: /status of 500/ });

  road('of two pressed pins the last one opens, and a refused heart is taken back', async ({ page, backend }) => {
    // Nothing is loaded ahead, so each press has to send a request.
    let letGo = () => {};
    const released = new Promise<void>((resolve) => (letGo = resolve));
    await page.route('**/app/locations?*', async (route) => {
      const ids = Object.keys(route.request().postDataJSON().locations).map(Number);
      if (ids.length > 1) return route.fulfill({ status: 500 });
      if (ids[0] === ALEXANDERPLATZ) await released;
      await route.continue();
    });
    await backend.intervene({ verb: 'GET', path: '/app/profile/favorites', status: 500, times: 3 });
    await page.goto('/');
    await pin(page, ALEXANDERPLATZ).click();
    await pin(page, TOWN_HALL).click();
    await expect(title(page)).toHaveText('Town Hall Car Park');
    letGo();
    await expect(button(page, 'Alexanderplatz')).toBeAttached();

    await backend.intervene({ verb: 'POST', path: '/app/profile/favorite/{id}', status: 500, times: 3 });
    const letRefuse = await holdNext(page, '**/app/profile/favorite/*');
    await button(page, 'Add to favorites').click();
    await expect(button(page, 'Added to favorites')).toBeVisible();
    letRefuse();
    await expect(page.getByText('Failed to add to favorites')).toBeVisible({ timeout: 20_000 });
    await expect(button(page, 'Add to favorites')).toBeVisible();
    await expect(title(page)).toHaveText('Town Hall Car Park');
  });

  road('a pin that is pressed again opens with the answer to its first press', async ({ page }) => {
    let letAnswer = () => {};
    const pressedAgain = new Promise<void>((resolve) => (letAnswer = resolve));
    let requests = 0;
    await page.route('**/app/locations?*', async (route) => {
      if (Object.keys(route.request().postDataJSON().locations).length > 1) return route.fulfill({ status: 500 });
      requests += 1;
      // The second one never gets an answer.
      if (requests > 1) return letAnswer();
      await pressedAgain;
      await route.continue();
    });
    await page.goto('/');
    await pin(page, ALEXANDERPLATZ).click();
    await pin(page, ALEXANDERPLATZ).click();
    await expect(title(page)).toHaveText('Alexanderplatz');
  });
});

road('a drawer that lists directly opens at its EVSEs, free ones first', async ({ page, backend }) => {
  await backend.changeOperator('DE', { global: { features: { pins: { isDirectEvseListingEnabled: true } } } });
  await backend.changeEvse('400101', { status: 'faulted' });
  await page.goto('/');
  await pin(page, ALEXANDERPLATZ).click();
  const numbers = page.getByTestId('start-session-container-evse-id-description');
  await expect(numbers).toHaveText(['400102', '400103', '400104', '400105', '400101']);
  await expect(numbers.first()).toBeInViewport();
  await expect(title(page)).not.toBeInViewport();
});

road('filters that are applied before the first pins have come thin those out', async ({ page }) => {
  const letGo = await holdNext(page, '**/app/pins?*');
  await Promise.all([page.waitForRequest('**/app/pins?*'), page.goto('/')]);
  await page.getByTestId('public-charging-open-filters-drawer').click();
  await page.getByRole('checkbox', { name: 'Type AC' }).click();
  await page.getByTestId('map-filters-apply-button').click();
  await expect(page.getByTestId('map-filters-apply-button')).toBeHidden();
  letGo();
  await expect(pin(page, ALEXANDERPLATZ)).toBeVisible();
  await expect(pin(page, TOWN_HALL)).toHaveCount(0);
});

road('the map’s alert leads through the verification, and is gone after it', async ({ page, backend }) => {
  await backend.changeUser('anna@charge.demo', { profile: { email_verified_at: null } });
  await page.clock.install();
  await page.goto('/');
  await button(page, /Profile verification is pending/).click();
  await page.getByText('You can request a new code').waitFor();
  await page.clock.fastForward(30_000);
  await page.getByText('Resend verification code').click();
  await expect.poll(async () => (await backend.messages()).length).toBeGreaterThan(0);
  await page
    .getByRole('textbox')
    .filter({ visible: true })
    .last()
    .fill((await backend.messages()).at(-1)?.code ?? '');
  await expect(page.getByText('has been successfully verified')).toBeVisible();
  await page.getByText('Close', { exact: true }).click();
  await expect(pin(page, ALEXANDERPLATZ)).toBeVisible();
  await expect(page.getByText('Profile verification is pending')).toBeHidden();
});

road('a map whose code comes while another screen covers it shows its region afterwards', async ({ page }) => {
  const letGo = await holdNext(page, '**/drawMap-*.js');
  await Promise.all([page.waitForRequest('**/drawMap-*.js'), page.goto('/')]);
  await page.getByTestId(/open-home-drawer/).click();
  await page.getByText(/^Favou?rites$/).click();
  await expect(page.getByTestId('public-charging-map-view')).toBeHidden();
  letGo();
  await page.waitForFunction(() =>
    [...document.styleSheets].some((sheet) => sheet.ownerNode?.textContent?.includes('.maplibregl-map')),
  );
  await page.goBack();
  await expect(pin(page, ALEXANDERPLATZ)).toBeInViewport();
});

road('the browser’s Back closes the drawer, also after a visit to the start screen', async ({ page }) => {
  await page.goto('/');
  await expect(pin(page, ALEXANDERPLATZ)).toBeVisible();
  const entries = await page.evaluate(() => history.length);
  await pin(page, ALEXANDERPLATZ).click();
  await expect.poll(() => page.evaluate(() => history.length)).toBe(entries + 1);
  await button(page, /CCS.*$/)
    .first()
    .click();
  await page
    .getByTestId('zones')
    .getByRole('button', { name: /400101/ })
    .click();
  await expect(page.getByTestId('start-session-container-back-button')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('zones')).toBeInViewport();
  await expectAccessible(page, 'the location’s drawer');
  await page.goBack();
  await expect(page.getByTestId('zones')).not.toBeInViewport();

  // A menu above the drawer takes a press of its own.
  await pin(page, ALEXANDERPLATZ).click();
  await expect(title(page)).toBeInViewport();
  await button(page, 'More options').click();
  await expect.poll(() => page.evaluate(() => history.length)).toBe(entries + 2);
  await page.goBack();
  await expect(page.getByRole('dialog', { name: 'More options' })).toHaveCount(0);
  await expect(title(page)).toBeInViewport();
  await page.goBack();
  await expect(title(page)).not.toBeInViewport();
  await expect(pin(page, ALEXANDERPLATZ)).toBeVisible();
});

road.describe('on a phone that is set to reduce motion', () => {
  road.use({ contextOptions: { reducedMotion: 'reduce' } });

  road('a pin opens its whole drawer, too', async ({ page }) => {
    // So slow that the drawer’s stops change just as `useLastCallWins` repeats its call, three frames after the first.
    await page.addInitScript(() => {
      window.requestAnimationFrame = (call) => window.setTimeout(() => call(performance.now()), 200);
      window.cancelAnimationFrame = (id) => clearTimeout(id);
      window.ResizeObserver = class extends ResizeObserver {
        constructor(call: ResizeObserverCallback) {
          super((...sizes) => void setTimeout(() => call(...sizes), 540));
        }
      };
    });
    await page.goto('/');
    await pin(page, ALEXANDERPLATZ).click();
    await expect(button(page, 'Added to favorites')).toBeInViewport();
  });
});

road('a browser that can draw no map says so, and still shows a favourite', async ({ page }) => {
  await page.addInitScript(() => void (HTMLCanvasElement.prototype.getContext = () => null));
  await page.goto('/');
  await expect(page.getByText('Unable to load this section')).toBeVisible();
  await page.getByTestId(/open-home-drawer/).click();
  await page.getByText(/^Favou?rites$/).click();
  await title(page).getByText('Kollwitzplatz').click();
  await expect(button(page, 'Added to favorites')).toBeInViewport();
});

road('a cluster opens at a press, and a pan asks for pins once', async ({ page, backend }) => {
  await backend.changeOperator('DE', { global: { region: { ...region, zoom: 5 } } });
  await page.goto('/');
  const clusters = page.getByTestId(/^marker-cluster-/);
  await expect(clusters).toHaveText(['99+']);
  await Promise.all([page.waitForResponse('**/app/pins?*'), clusters.click()]);
  await expect.poll(() => page.getByTestId(/^marker-/).count()).toBeGreaterThan(1);

  await backend.forgetRequests();
  await page.mouse.move(30, 600);
  await page.mouse.down();
  await page.mouse.move(90, 640, { steps: 10 });
  await Promise.all([page.waitForResponse('**/app/pins?*'), page.mouse.up()]);
  expect(await backend.requests('GET', '/app/pins')).toHaveLength(1);
});

road('filters that are applied at a far favourite count where the map stands', async ({ page }) => {
  await page.goto('/');
  await expect(pin(page, TOWN_HALL)).toBeVisible();
  await page.getByTestId(/open-home-drawer/).click();
  await page.getByText(/^Favou?rites$/).click();
  await title(page).getByText('Kollwitzplatz').click();
  await expect(button(page, 'Added to favorites')).toBeInViewport();
  await page.getByTestId('public-charging-open-filters-drawer').click();
  await page.getByRole('switch').first().click();
  await page.getByTestId('map-filters-apply-button').click();
  await expect(page.getByTestId('map-filters-apply-button')).toBeHidden();
  await expect(pin(page, KOLLWITZPLATZ)).toBeVisible();
});

road(
  'with the search’s list open a pin can be pressed; a place chosen by keyboard closes its drawer',
  async ({ page }) => {
    await page.goto('/');
    await expect(pin(page, TOWN_HALL)).toBeVisible();
    await page.getByTestId('SearchField').fill('Kollwitz');
    await expect(page.getByText('Kollwitzplatz, ')).toBeVisible();
    await pin(page, TOWN_HALL).click();
    await title(page).hover();
    await page.mouse.wheel(0, 100);
    await expect(page.getByTestId('zones')).toBeInViewport();

    await page.getByTestId('SearchField').focus();
    for (const key of ['Enter', 'Tab', 'Enter']) await page.keyboard.press(key);
    await expect(pin(page, KOLLWITZPLATZ)).toBeVisible();
    await expect(page.getByTestId('zones')).not.toBeInViewport();
  },
);

road('a reservation that ends while the app is away is gone on coming back', async ({ page, backend }) => {
  const pinAtBackend = async () => (await fetch(`${backend.url}/api/v1/app/pins/${ALEXANDERPLATZ}`)).text();
  const free = await pinAtBackend();

  await page.goto('/');
  await pin(page, ALEXANDERPLATZ).click();
  await title(page).hover();
  await page.mouse.wheel(0, 100);
  await page
    .getByTestId('zones')
    .getByRole('button', { name: /400101/ })
    .click();
  await page.getByTestId('start-session-container-reserve-button').click();
  await page.getByTestId('start-session-container-back-button').click();
  await expect(page.getByText(/^Reserved for/)).toBeAttached();

  await setVisibility(page, 'hidden');
  await backend.setSpeed(1000);
  await expect.poll(pinAtBackend).toBe(free);
  await setVisibility(page, 'visible');
  await expect(page.getByText(/^Reserved for/)).toHaveCount(0);
});
