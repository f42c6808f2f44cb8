import type { Page } from '@playwright/test';
import { ANNA, card, DORA } from '../../local_backend/seeds/drivers';
import { expectAccessible } from '../harness/expectAccessible';
import { exactButton } from '../harness/locators';
import { pressOnceTooOften } from '../harness/pressOnceTooOften';
import { expect, road } from '../harness/road';
import { setVisibility } from '../harness/setVisibility';
import { showToCamera } from '../harness/showToCamera';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const confirm = (page: Page) => exactButton(page, 'Confirm').click();
const openHome = async (page: Page, url = '') => {
  await page.goto(`${url}/`);
  await page.getByRole('tab', { name: 'Home Charging' }).click();
};
const fromMenu = async (page: Page, entry: string) => {
  await exactButton(page, 'Settings').click();
  await page.getByRole('dialog').getByRole('button', { name: entry }).click();
};
const pageOf = (page: Page, chargerId: number) => page.getByTestId(`personalCharging-page-${chargerId}`);
const figure = (page: Page, name: string) =>
  page.getByText(name, { exact: true }).locator('xpath=following::*[text()][1]');

const stored = { 'operator.country': 'DE' };
road.use({
  driver: 'anna@charge.demo',
  stored,
  speed: 10,
  expectedErrors: /status of (404|403|422|500)|ERR_FAILED/,
});

road(
  'a tap starts the night’s charge, which outlasts a lost connection, is boosted and stopped',
  async ({ page, backend }) => {
    await backend.changeCharger(601, { record: { smart_charging: { enabled: true, mode: 'solar' } } });
    await openHome(page);
    await exactButton(page, /Tap/).dblclick();
    await exactButton(page, /^Boost/).click();
    await confirm(page);
    await expect(exactButton(page, /^Boost/)).toBeHidden();
    await expect(figure(page, 'Power:')).toHaveText('11,0 kW');
    await expectAccessible(page, 'a session at home');

    await backend.setHomeEvseStatus(601, 'no_connection');
    await expect(pageOf(page, 601).getByText('No connection')).toBeVisible();
    await backend.setHomeEvseStatus(601, 'charging');
    await exactButton(page, /^Stop/).click();

    await expect(page.getByText('Charging complete!')).toBeVisible();
    // A browser repeats a request by itself when no answer comes. The second one would undo the first.
    const path = '/app/personal/session/{id}/toggleReimbursementEligibility';
    await backend.intervene({ verb: 'GET', path, loseAnswer: true });
    const personal = page.getByRole('switch', { name: 'Mark as Personal' });
    await personal.click();
    await expect(personal).toBeChecked();
    await exactButton(page, /Unlock/).click();
    await expect(exactButton(page, /Unlock/)).toBeDisabled();

    // Each return reads the session again; what was changed is still there.
    await page.getByRole('tab', { name: 'Help' }).click();
    const reading = await backend.hold({ verb: 'GET', path: '/app/session/{id}' });
    await page.getByRole('tab', { name: 'Home Charging' }).click();
    await reading.reached();
    await reading.letGo();
    await expect(exactButton(page, /Unlock/)).toBeDisabled();
    await expect(personal).toBeEnabled();
    await expect(personal).toBeChecked();
    await exactButton(page, 'Close').click();
    await expect(exactButton(page, /Tap/)).toBeVisible();
    expect(await backend.requests('POST', '/app/session/start')).toHaveLength(1);
  },
);

road('home charging that is switched off leaves a charging car its way to stop', async ({ page, backend }) => {
  await backend.startSession('anna@charge.demo', { evseId: 60_601 });
  await backend.changeOperator('DE', { global: { features: { personalCharging: { isEnabled: false } } } });
  await backend.intervene({ verb: 'GET', path: '/app/personal/charge-points', status: 500 });
  await openHome(page);
  await expect(exactButton(page, /^Stop/)).toBeVisible();
  await expect(exactButton(page, /^(Settings|Boost)/)).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'Courtyard' })).toHaveCount(0);
  await exactButton(page, /^Stop/).click();
  await expect(page.getByText('Charging complete!')).toBeVisible();
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Find Charger' })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Home Charging' })).toHaveCount(0);
});

road(
  'who has yet to confirm their e-mail address is led there; only an owner restarts the charger',
  async ({ page, backend }) => {
    await backend.changeOperator('DE', {
      profileFields: { fields: { email: 'verified', limitChargingWhenProfileIncomplete: 'home_charging_only' } },
    });
    await backend.changeUser('anna@charge.demo', { profile: { email_verified_at: null } });
    await backend.setHomeEvseStatus(603, 'fault');
    await openHome(page);
    await expect(pageOf(page, 601).getByText('Complete account setup')).toBeVisible();
    await exactButton(page, /complete and verify your profile/).click();
    await expect(page.getByText(/verification link/)).toBeVisible();
    await exactButton(page, 'Close').click();

    await page.getByRole('tab', { name: 'Courtyard' }).click();
    await expect(pageOf(page, 603).getByText('The charger reports a fault.')).toBeVisible();
    await expect(exactButton(page, 'Restart Charger')).toHaveCount(0);
    await backend.changeCharger(603, { ownerId: ANNA });
    await expect(exactButton(page, 'Restart Charger')).toBeVisible();
  },
);

road('the owner names the charger, updates its firmware and gives it up', async ({ page }) => {
  await openHome(page);
  await fromMenu(page, 'Configuration');
  await exactButton(page, /Name/).click();
  await page.getByRole('textbox').fill('Carport');
  await exactButton(page, 'Save Changes').click();
  await expect(exactButton(page, /Time Zone/)).toBeVisible();
  await exactButton(page, 'Back').click();
  await expect(heading(page, 'Carport')).toBeVisible();

  // A click that a shield catches is tried again elsewhere on the page, where it would swipe to the next charger.
  await expect(page.getByTestId('arrival-shield')).toHaveCount(0);
  await exactButton(page, 'Update').click();
  await confirm(page);
  await expect(page.getByText('2.13.2')).toBeVisible();
  await exactButton(page, 'Update').click();
  await confirm(page);
  await expect(page.getByText('2.14.0')).toBeVisible();
  await expect(exactButton(page, 'Update')).toBeHidden();
  await exactButton(page, 'Back').click();

  await fromMenu(page, 'Remove');
  await confirm(page);
  await expect(heading(page, 'Holiday Home')).toBeVisible();
});

road('a second press on a menu that is closing starts no charge below it', async ({ page }) => {
  await page.clock.install();
  await openHome(page);
  await exactButton(page, 'Settings').click();
  const entry = page.getByRole('dialog').getByRole('button', { name: 'User Manual' });
  await entry.hover();
  const { x = 0, y = 0 } = (await entry.boundingBox()) ?? {};
  // The menu stays on its way out.
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.mouse.click(x + 60, y + 20);
  await page.mouse.click(x + 60, y + 60);
  await page.clock.resume();
  await expect(entry).toHaveCount(0);
  await expect(exactButton(page, /Tap/)).toBeEnabled();
});

road.describe('on a short screen', () => {
  road.use({ viewport: { width: 390, height: 640 } });

  road('a second press on “Remove Charger” leaves its question open', async ({ page }) => {
    await openHome(page);
    await exactButton(page, 'Settings').click();
    const remove = page.getByRole('dialog').getByRole('button', { name: 'Remove Charger' });
    await pressOnceTooOften(remove, (x, y) => page.mouse.click(x, y));
    await exactButton(page, 'Cancel').click();
  });
});

road('a new charger is claimed by its PIN, and stays in view while another goes', async ({ page, backend }) => {
  await backend.changeCharger(604, { ownerId: DORA });
  await page.goto('/scanQR/610604');
  await page.getByLabel('Enter PIN').fill('0000');
  await exactButton(page, 'Enter').click();
  await expect(page.getByText('The code you entered is wrong')).toBeVisible();
  // An Arabic keyboard writes these digits.
  await page.getByLabel('Enter PIN').fill('٢٦٠٤');
  await exactButton(page, 'Enter').click();
  await expect(page.getByText('previously linked to another account')).toBeVisible();
  const claim = await backend.hold({ verb: 'POST', path: '/app/personal/charge-points' });
  await confirm(page);
  await expect(exactButton(page, 'Cancel')).toBeDisabled();
  await claim.letGo();

  await expect(pageOf(page, 604)).toBeInViewport({ ratio: 0.99 });
  await page.getByRole('combobox', { name: 'Charge Point Time Zone' }).click();
  await page.getByText('Europe/London').click();
  await confirm(page);
  await pageOf(page, 604).getByText('The time zone of your charge point is Europe/London').click();
  await expect(page.getByRole('combobox', { name: 'Charge Point Time Zone' })).toContainText('Europe/London');
  await exactButton(page, 'Back').click();

  await page.getByRole('tab', { name: 'Courtyard' }).click();
  await expect(pageOf(page, 603)).toBeInViewport({ ratio: 0.99 });
  const takeAway = (chargePointId: number) =>
    backend.sendEvent({ userId: ANNA, event: 'PersonalChargePointBecameUnavailable', payload: { chargePointId } });
  await takeAway(601);
  await expect(page.getByRole('tab', { name: 'Garage' })).toBeHidden();
  await expect(page.getByText('Shared by: Dora')).toBeVisible();
  await expect(pageOf(page, 603)).toBeInViewport({ ratio: 0.99 });

  // When a charger is gone, its settings close.
  await page.getByRole('tab', { name: 'Wallbox' }).click();
  await expect(heading(page, 'Wallbox 610604')).toBeVisible();
  await fromMenu(page, 'Configuration');
  await expect(exactButton(page, /Time Zone/)).toBeVisible();
  await takeAway(604);
  await expect(page.getByText('Shared by: Dora')).toBeVisible();
});

road('a scanned charger comes into view, also if somebody else shares it', async ({ page }) => {
  await openHome(page);
  await expect(pageOf(page, 601)).toBeInViewport({ ratio: 0.99 });
  await page.getByRole('tab', { name: /Scan/ }).click();
  await page.getByRole('textbox').fill('610603');
  await exactButton(page, 'Enter').click();
  await expect(pageOf(page, 603)).toBeInViewport({ ratio: 0.99 });
});

road(
  'a charger that is scanned again comes into view again, even without time zones to ask for',
  async ({ page, backend }) => {
    await backend.intervene({ verb: 'GET', path: '/app/timezones', status: 500, times: 99 });
    await openHome(page);
    for (let scans = 0; scans < 2; scans++) {
      await page.getByRole('tab', { name: 'Courtyard' }).click();
      await expect(pageOf(page, 603)).toBeInViewport({ ratio: 0.99 });
      await page.getByRole('tab', { name: /Scan/ }).click();
      await page.getByRole('textbox').fill('610601');
      await exactButton(page, 'Enter').click();
      await expect(pageOf(page, 601)).toBeInViewport({ ratio: 0.99 });
    }
  },
);

road('an owner can pay what is owed for a member, also once their plan has ended', async ({ page, backend }) => {
  const owed = { paymentStatus: 'failed', amountDue: 4.2, totalAmount: 4.2 } as const;
  await backend.changeSession('30032', { ...owed, isOwner: false, memberName: 'Ben Okafor' });
  await page.goto('/');
  await page.getByText(/^Payment failed/).click();
  await exactButton(page, 'Change Payment Method').click();
  await page.getByRole('radio', { name: 'Visa 4242' }).click();
  await exactButton(page, 'Try Again').click();
  await expect(page.getByText('Thank you!').first()).toBeVisible();
});

road('a charger that was added but can’t be read yet is shown at another try', async ({ page }) => {
  // Without a socket no event can bring the charger.
  await page.routeWebSocket(/./, () => {});
  await page.goto('/scanQR/610604');
  await page.getByLabel('Enter PIN').fill('2604');
  await page.route('**/personal/charge-points', (route) =>
    route.request().method() === 'GET' ? route.abort() : route.continue(),
  );
  await exactButton(page, 'Enter').click();
  const retry = exactButton(page, 'Retry');
  await retry.waitFor();
  await page.unroute('**/personal/charge-points');
  await retry.click();
  await expect(pageOf(page, 604)).toBeInViewport({ ratio: 0.99 });
});

road('a session that began while no event could come shows once the connection is back', async ({ page, backend }) => {
  let isDeaf = false;
  await page.routeWebSocket(/./, (socket) => {
    socket.connectToServer().onMessage((message) => isDeaf || socket.send(message));
  });
  await openHome(page);
  await expect(async () => {
    await backend.changeCharger(601, { record: { name: 'Carport' } });
    await expect(heading(page, 'Carport')).toBeVisible({ timeout: 1000 });
  }).toPass();

  await page.route('**/session/start', (route) => route.abort(), { times: 1 });
  await exactButton(page, /Tap/).click();
  await expect(page.getByText('Something went wrong')).toBeVisible();

  // No event tells that charging costs something from now on.
  isDeaf = true;
  const tariff = { id: 31, type: 'duration+energy', currencyId: 1, operatorCountry: 'DE' } as const;
  const evse = { id: 60_601, identifier: '610601', emi3Identifier: 'DE*CHD*E610601', status: 'preparing' } as const;
  const evses = [{ ...evse, tariff: { ...tariff, pricing: { pricePerKwh: 0.32 } } }];
  await backend.changeCharger(601, { record: { evses } });
  await exactButton(page, /Tap/).dblclick();
  await expect(page.getByRole('alert').filter({ hasText: '0,32' })).toBeVisible();
  expect(await backend.requests('POST', '/app/session/start')).toEqual([]);

  await exactButton(page, /Tap/).click();
  await expect.poll(async () => (await backend.requests('POST', '/app/session/start'))[0]?.status).toBe(200);
  await backend.setHomeEvseStatus(601, 'charging');
  await expect(exactButton(page, /Tap/)).toBeDisabled();
  await backend.dropConnections();
  isDeaf = false;
  await expect(exactButton(page, /^Stop/)).toBeVisible();

  // A phone wakes before its network.
  await setVisibility(page, 'hidden');
  const failure = page.waitForEvent('requestfailed');
  await page.route('**/personal/charge-points', (route) => route.abort());
  await setVisibility(page, 'visible');
  await failure;
  await exactButton(page, /^Stop/).click();
  await expect(page.getByText('Charging complete!')).toBeVisible();
});

road('a guest scans the owner’s code, is let in, charges and is stopped', async ({ page, backend, browser }) => {
  // Two browsers, and three starts of the app.
  road.slow();
  await backend.changeCharger(601, { shares: [] });
  await backend.changeCharger(603, { ownerId: ANNA, shares: [] });
  await backend.changeUser('dora@charge.demo', { paymentMethods: [card(290, 'Visa 4242', 'visa')] });
  await openHome(page);
  await fromMenu(page, 'Shared Access');
  await expect(page.getByText("You haven't shared your charger")).toBeVisible();
  await exactButton(page, 'Add Member').click();
  const link = String(await page.getByRole('img', { name: /share-code/ }).getAttribute('aria-label'));

  const guest = await browser.newPage({ storageState: await backend.browserState('dora@charge.demo', stored) });
  await showToCamera(guest, link);
  await guest.goto(link.replace(/\d+$/, '1'));
  await expect(guest.getByText('This link has expired.')).toBeVisible();
  await openHome(guest, backend.url);
  await guest.getByTestId('personalAssetStepView-scanQR-button').click();
  await exactButton(guest, 'Go to Map').click();

  await page.getByRole('button', { name: /Pending access request/ }).click();
  await exactButton(page, /^Dora.*Pending/).click();
  await exactButton(page, 'Accept').click();
  await expect(page.getByText('Approved')).toBeVisible();
  await exactButton(page, 'Back').click();

  await guest.getByRole('tab', { name: 'Home Charging' }).click();
  await exactButton(guest, /Tap/).click();
  await expect(page.getByText(/Occupied by Dora/)).toBeVisible();
  await expect(exactButton(guest, /^Stop/)).toBeVisible();
  await fromMenu(page, 'Shared Access');
  await exactButton(page, /^Remove: Dora/).click();
  await exactButton(page, 'Remove').click();
  await expect(page.getByText("You haven't shared your charger")).toBeVisible();
  await exactButton(page, 'Back').click();
  // A member can't change the charger's settings, only leave.
  await expect(exactButton(guest, 'Settings')).toBeHidden();
  await expect(exactButton(guest, /^Stop/)).toBeVisible();
  await exactButton(page, 'Stop').click();
  await expect(guest.getByText('Charging complete!')).toBeVisible();
  await exactButton(guest, 'Close').click();
  await expect(guest.getByTestId('personalAssetStepView-scanQR-button')).toBeVisible();
  await guest.close();
});
