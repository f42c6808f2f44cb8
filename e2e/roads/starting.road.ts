import type { Page, Route } from '@playwright/test';
import { expectAccessible } from '../harness/expectAccessible';
import { expectCharging } from '../harness/expectCharging';
import { button, heading, mapTab, pressOnPage, text } from '../harness/locators';
import { pressOnceTooOften } from '../harness/pressOnceTooOften';
import { reload } from '../harness/reload';
import { expect, road } from '../harness/road';
import { showToCamera } from '../harness/showToCamera';

const START = '/app/session/start';

const start = (page: Page) => page.getByTestId('start-session-container-start-charging-button');

road.use({
  driver: 'anna@charge.demo',
  stored: { 'operator.country': 'DE' },
  timezoneId: 'Europe/Berlin',
  speed: 10,
  expectedErrors: /status of (40[2-5]|418|503)/,
});

road(
  'a code before the camera leads to its charger, and one session starts however often Start is pressed',
  async ({ page, backend }) => {
    await showToCamera(page, 'https://charge.demo/c/400101');
    await page.goto('/');
    await page.getByRole('tab', { name: /Scan/ }).click();
    await expect(text(page, '0,640 €')).toBeVisible();
    await expect(page.getByTestId('pre-authorization-message-alert')).toContainText('50,00 €');
    await expect(start(page)).toBeEnabled();
    await expectAccessible(page, 'the start screen');
    await start(page).dblclick();
    await expectCharging(page);
    expect((await backend.requests('POST', START)).map(({ body }) => body)).toEqual([
      { evseId: 20_001, paymentMethodId: 201 },
    ]);
  },
);

road('without a camera the id is typed; a charger is reserved and given back', async ({ page, backend }) => {
  // The camera is allowed, but this machine has none.
  await page.context().grantPermissions(['camera']);
  await page.goto('/scanQR/nowhere');
  await expect(page.getByRole('alert').filter({ hasText: 'nowhere' })).toBeVisible();
  await expect(button(page, 'Go to App Settings')).toBeEnabled();
  // This charger's tariff has no description, whose frame would grow late and move the buttons away from a press.
  // Arabic keyboards have digits of their own.
  await page.getByRole('textbox').fill('٤٠٠١٠٢');
  await button(page, 'Enter').click();
  await expect(start(page)).toBeEnabled();

  await page.getByTestId('start-session-container-reserve-button').click();
  await expect(page.getByTestId('reservation-container-timer')).toContainText(/1[45]m/);
  await expect(start(page)).toBeEnabled();
  // "Reserve" comes to the same place.
  await pressOnceTooOften(page.getByTestId('reservation-container-cancel-button'), (x, y) => page.mouse.click(x, y));
  await expect(page.getByTestId('start-session-container-reserve-button')).toBeEnabled();
  expect(await backend.requests('POST', '/app/reservations')).toHaveLength(1);

  const declined = { errorType: 'pre_authorization_failed', message: 'Card declined.' };
  await backend.intervene({ verb: 'POST', path: START, status: 405, body: declined });
  await start(page).click();
  await expect(text(page, /Reason: Card declined\. Please/)).toBeInViewport({ ratio: 1 });
  await page.getByRole('dialog').getByText('Close', { exact: true }).click();

  await backend.intervene({ verb: 'POST', path: START, status: 403, body: { message: 'Your balance is too low.' } });
  await start(page).click();
  await expect(text(page, 'Your balance is too low.')).toBeVisible();
  await expect(button(page, /Top.?up/i)).toBeVisible();

  await backend.changeSession('30001', { paymentStatus: 'failed', amountDue: 5 });
  await backend.intervene({ verb: 'OPTIONS', path: START, status: 402, body: { sessionId: null }, times: 3 });
  await page.goto('/scanQR/400102');
  await button(page, 'View Unpaid Session').click();
  await expect(heading(page, 'Payment declined')).toBeVisible();
});

road(
  'a start that waits for its cable is taken back at no cost; who has stopped goes on with the cable in',
  async ({ page, backend }) => {
    await backend.setPlugIn(false);
    await backend.holdSessions('waiting_for_start');
    await page.goto('/scanQR/400101');
    await start(page).click();
    await expect(text(page, 'Please plug in your vehicle to start charging.')).toBeVisible();
    await expectAccessible(page, 'a start that waits for its cable');
    await button(page, 'Stop Charging').click();
    await expect(page.getByTestId('session-summary-container-cost')).toHaveText(/0,00\s€/);

    await backend.setPlugIn(true);
    await backend.holdSessions('finished');
    await page.goto('/scanQR/400101');
    await start(page).click();
    await expectCharging(page);
    await button(page, 'Stop Charging').click();
    await expect(text(page, /^Session Summary$/i)).toBeVisible();
    await button(page, /back/i).click();
    await page.getByRole('tab', { name: /Scan/ }).click();
    await page.getByRole('textbox').fill('400101');
    await button(page, 'Enter').click();
    await expect(start(page)).toBeEnabled();
    await expect(text(page, 'Occupied by another user')).toBeHidden();
    await start(page).click();
    await expectCharging(page);
  },
);

road('the start screen follows its charger, and is not left with an old refusal', async ({ page, backend }) => {
  // Without pins, the map doesn't know the scanned charger.
  await backend.intervene({ verb: 'GET', path: '/app/pins', status: 200, body: { pins: [] }, times: 100 });
  await backend.intervene({ verb: 'OPTIONS', path: START, status: 503, times: 99 });
  await page.goto('/scanQR/400102');
  const refusal = await backend.hold({ verb: 'POST', path: START, status: 403, body: { message: 'Too low.' } });
  await start(page).click();
  await refusal.reached();
  await page.getByTestId('start-session-container-back-button').click();
  await page.getByRole('tab', { name: /Scan/ }).click();
  const refused = page.waitForResponse((answer) => answer.status() === 403);
  await refusal.letGo();
  await (await refused).finished();

  await page.getByRole('textbox').fill('400101');
  await button(page, 'Enter').click();
  await expect(start(page)).toBeEnabled();
  await backend.changeEvse(400_101, { status: 'finishing' });
  await expect(text(page, 'Occupied by another user')).toBeVisible();
  await expect(start(page)).toBeDisabled();
  await backend.changeEvse(400_101, { status: 'faulted' });
  await expect(text(page, 'The connector is in a faulted state.')).toBeVisible();
  await expect(start(page)).toBeDisabled();
  // No event tells that the charger was repaired.
  await backend.dropConnections();
  await backend.changeEvse(400_101, { status: 'available' });
  await expect(start(page)).toBeEnabled();
});

road('the tab of a reserved charger leads back to its page, which still tells why nothing starts', async ({ page }) => {
  await page.goto('/scanQR/400102');
  await page.getByTestId('start-session-container-reserve-button').click();
  await expect(page.getByTestId('reservation-container-timer')).toBeVisible();
  const asked = new Promise<Route>((resolve) => void page.route(`**${START}`, resolve));
  await start(page).click();
  const request = await asked;
  await page.getByRole('tab', { name: 'Help' }).click();
  await page.getByRole('tab', { name: 'Reserving...' }).click();
  await expect(mapTab(page)).toHaveAttribute('aria-selected', 'true');
  await request.fulfill({ status: 405, json: { errorType: 'pre_authorization_failed', message: 'Card declined.' } });
  await expect(text(page, /Reason: Card declined/)).toBeVisible();
});

road.describe('with a wallet in the phone', () => {
  road.use({ driver: 'gwen@charge.demo', stored: { 'operator.country': 'GB' } });

  road(
    'the company pays unless the wallet is chosen, whose sheet opens with the start, and again once closed',
    async ({ page, backend }) => {
      await page.goto('/scanQR/700102');
      await expect(text(page, 'Avon Couriers')).toBeVisible();
      await button(page, 'Change').click();
      await button(page, 'Google Pay').click();
      await start(page).click();
      await page.locator('dialog.bank').getByRole('button', { name: 'Close' }).click();
      await expect(page.getByTestId('charging-container-energy')).toBeVisible();
      await expectAccessible(page, 'a start that waits for the wallet');
      await button(page, 'Google Pay').click();
      await pressOnPage(page, 'Confirm');
      await expectCharging(page);
      expect(await backend.requests('POST', START)).toMatchObject([
        { body: { paymentMethodId: 'wallet', walletType: 'googlepay' } },
      ]);
    },
  );
});

road('another operator’s terms come before the start, and closing them starts nothing', async ({ page, backend }) => {
  await page.goto('/scanQR/DE*CHD*E400148');
  await start(page).click();
  await expect(page.getByRole('checkbox')).toBeVisible();
  await button(page, 'Close').click();
  await start(page).click();
  await page.getByRole('checkbox').click();
  expect(await backend.requests('POST', START)).toEqual([]);
  await button(page, /^Continue$/).click();
  await expectCharging(page);
});

road('terms that were left for another tab start nothing, but the next press does', async ({ page, backend }) => {
  await page.goto('/scanQR/DE*CHD*E400148');
  await start(page).click();
  await expect(page.getByRole('checkbox')).toBeVisible();
  const tab = await page.getByRole('tab', { selected: true }).innerText();
  await page.getByRole('tab', { name: 'Help' }).click();
  await page.getByRole('tab', { name: tab }).click();
  await page.getByRole('checkbox').click();
  await button(page, /^Continue$/).click();
  await expect(text(page, /^We cannot start charging right now/)).toBeVisible();
  expect(await backend.requests('POST', START)).toEqual([]);
  await start(page).click();
  await expectCharging(page);
});

road('a driver without a card is told so at another operator’s charger', async ({ page, backend }) => {
  await backend.changeUser('anna@charge.demo', { paymentMethods: [] });
  await page.goto('/scanQR/DE*CHD*E400148');
  await button(page, /^Skip for now/).click();
  await expect(text(page, /add a payment method/)).toBeVisible();
});

road('a car charges though neither its price nor its driver’s cards can be read again', async ({ page, backend }) => {
  await page.goto('/scanQR/400101');
  await expect(start(page)).toBeEnabled();
  await backend.intervene({ verb: 'POST', path: '/app/locations', status: 503, times: 9 });
  await backend.intervene({ verb: 'GET', path: '/app/profile/payment_methods', status: 503, times: 9 });
  await start(page).click();
  await expectCharging(page);
});

road.describe('in the evening', () => {
  road.use({ startsAt: '2027-03-03T19:00:00Z' });

  road('the car is to be charged by morning, in the cheap hours', async ({ page, backend }) => {
    await page.goto('/scanQR/400132');
    await expect(text(page, '6,60 €')).toBeVisible();
    await expectAccessible(page, 'the cheap hours');
    await page.getByRole('slider').press('ArrowRight');
    await expect(text(page, '6,93 €')).toBeVisible();
    await button(page, 'Start Night Saver Charging').click();
    await expect(text(page, /scheduled to add 21 kWh/)).toBeVisible();
    expect((await backend.requests('POST', START))[0]?.body).toMatchObject({
      smartCharging: { top_up_kwh: 21, charge_by_time: '06:00' },
    });
  });

  road('prices by the hour: those of now, those to come, and the prognosis', async ({ page }) => {
    await page.goto('/scanQR/400147');
    await expect(text(page, '0,35 €/kWh')).toBeVisible();
    const drawer = page.getByTestId('generic-tou-drawer');
    const waysOut = [() => page.keyboard.press('Escape'), () => page.mouse.click(200, 120), () => page.goBack()];
    for (const leave of waysOut) {
      await button(page, 'View detailed pricing').click();
      await expect(drawer.getByRole('button', { name: /Sat and Sun/ })).toBeInViewport();
      await leave();
      await expect(drawer).not.toBeInViewport();
    }
    await button(page, 'View detailed pricing').click();
    await drawer.getByRole('button', { name: /Sat and Sun/ }).click();
    await expect(drawer.getByText('0,39 €/kWh')).toBeVisible();

    await page.goto('/scanQR/400123');
    await expect(text(page, '0,540 €')).toBeVisible();
    await button(page, 'Price prognosis').click();
    await expect(page.getByTestId('prognosis-current-price')).toHaveText('0,54 €');
  });
});

road.describe('a guest', () => {
  road.use({ driver: undefined, expectedErrors: /status of 40[14]/ });
  const agreeOn = async (page: Page) => {
    await expect(page.getByRole('checkbox').first()).toBeVisible();
    for (const box of await page.getByRole('checkbox').all()) await box.click();
    await button(page, /^Continue$/).click();
  };

  road.describe('in the evening', () => {
    road.use({ startsAt: '2027-03-03T19:00:00Z' });

    road('who came by an old link charges, at once: they have no cheap hours to choose', async ({ page }) => {
      await page.goto('/page/charging_session_summary/30001');
      await button(page, 'Skip for now').click();
      await agreeOn(page);
      await page.getByRole('tab', { name: /Scan/ }).click();
      await page.getByRole('textbox').fill('400132');
      await button(page, 'Enter').click();
      await button(page, 'Ad-hoc Charging').waitFor();
      await expect(page.getByRole('slider')).toHaveCount(0);
      await button(page, 'Ad-hoc Charging').click();
      await agreeOn(page);
      await button(page, /^Skip/).click();
      await pressOnPage(page, /Visa 4242/);
      await expectCharging(page);
    });
  });

  road('gives up, is refused, charges, loses a token, stops, and comes back to pay', async ({ page, backend }) => {
    await page.goto('/');
    const agree = () => agreeOn(page);
    await button(page, 'Skip for now').click();
    await agree();
    await page.getByRole('tab', { name: /Scan/ }).click();
    await page.getByRole('textbox').fill('400101');
    await button(page, 'Enter').click();
    await expect(text(page, /80,00\s€/)).toBeVisible();
    const asGuest = button(page, 'Ad-hoc Charging');
    await asGuest.click();
    await button(page, 'Close').click();
    await expect.poll(() => page.evaluate(() => localStorage.getItem('app:auth.token'))).toBeNull();

    const addCard = () => pressOnPage(page, /Visa 4242/);
    await backend.changeOperator('DE', { invoice: { detailsRequired: true } });
    await backend.intervene({ verb: 'POST', path: START, status: 404 });
    await asGuest.click();
    await agree();
    await page.getByLabel('Name').fill('Gil Guest');
    await button(page, 'Save Changes').click();
    await button(page, /^Skip/).click();
    await addCard();
    await expect(text(page, /^We cannot start charging right now/)).toBeVisible();

    await asGuest.click();
    await agree();
    // The backend knows the guest of this device, and accepts the details as they are.
    await expect(page.getByLabel('Name')).toHaveValue('Gil Guest');
    await button(page, 'Save Changes').click();
    await expect(button(page, /^Continue$/)).toBeDisabled();
    await page.getByRole('textbox').fill('guest@example.org');
    await button(page, /^Continue$/).click();
    await backend.setPlugIn(false);
    await backend.holdSessions('waiting_for_start');
    await addCard();
    await expect(text(page, 'Please plug in your vehicle to start charging.')).toBeVisible();
    await page.goto('/scanQR/400102');
    await expect(text(page, /^You already have an active session/)).toBeVisible();
    await backend.setPlugIn(true);
    await backend.holdSessions();
    await expectCharging(page);
    expect(await backend.requests('POST', START)).toHaveLength(2);

    // A refresh token works only once, so it is lost with this answer.
    await backend.intervene({ verb: 'POST', path: '/app/oauth/token', loseAnswer: true });
    await backend.expireTokens();
    // Signing in to an account would also take away the way to stop the car.
    await page.goto('/page/login-link/x');
    await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
    await page.getByTestId('charging-container-end-button').click();
    await expect(page.getByTestId('session-summary-container-cost')).toBeVisible();
    const paths = (await backend.requests('POST')).map(({ path }) => path);
    const [, id = ''] = /session\/(\d+)\/end/.exec(paths.join(' ')) ?? [];
    await backend.changeSession(id, { paymentStatus: 'failed', amountDue: 5 });
    await reload(page);
    await expect(text(page, 'Payment declined')).toBeVisible();
    await button(page, /back/i).click();
    await expect(text(page, 'Payment failed, 5,00 € due!')).toBeVisible();
    await page.getByRole('tab', { name: /Scan/ }).click();
    await page.getByRole('textbox').fill('400102');
    await button(page, 'Enter').click();
    await asGuest.click();
    await button(page, 'Close').click();
    await button(page, /back/i).click();
    await text(page, 'Payment failed, 5,00 € due!').click();
    await button(page, 'Try Again').click();
    await expect(text(page, 'Thank you!')).toBeVisible();

    await page.getByRole('tab', { name: /Scan/ }).click();
    await page.getByRole('textbox').fill('400102');
    await button(page, 'Enter').click();
    await expect(text(page, '400102')).toBeVisible();
    await expect.poll(() => page.evaluate(() => localStorage.getItem('app:auth.token'))).toBeNull();
    await expect(asGuest).toBeVisible();
  });
});
