import type { Page } from '@playwright/test';
import { ANNA as ANNA_ID } from '../../local_backend/seeds/drivers';
import { expectAccessible } from '../harness/expectAccessible';
import { expectCharging } from '../harness/expectCharging';
import { button, exactButton, mapTab, pressOnPage, text } from '../harness/locators';
import { pressOnceTooOften } from '../harness/pressOnceTooOften';
import { reload } from '../harness/reload';
import { expect, road } from '../harness/road';
import { setVisibility } from '../harness/setVisibility';

const ANNA = 'anna@charge.demo';
const FAST = { evseId: 20_001, paymentMethodId: 201 };
const SLOW = { evseId: 20_006, paymentMethodId: 201 };
const END = { verb: 'POST', path: '/app/session/{id}/end' };

const figure = (page: Page, name: string) => page.getByTestId(`charging-container-${name}`);
const summary = (page: Page) => text(page, /^Session Summary$/i);

road.use({
  driver: ANNA,
  stored: { 'operator.country': 'DE' },
  speed: 10,
  expectedErrors: /status of (404|406|500)|INTERNET_DISCONNECTED/,
});

road(
  'figures grow, idling is told, a refused stop says why, and a stop opens the summary',
  async ({ page, backend }) => {
    // More than the car can take, so that some free energy is left however long the road takes.
    await backend.changeUser(ANNA, { subscription: { allowancesUsage: { ac: 0 } } });
    await backend.holdSessions('starting', 'stopping');
    await backend.startSession(ANNA, FAST);
    await page.goto('/');
    await expect(text(page, /within 10 min. After that, an idle fee of .*0.20.* per 1 min/)).toBeVisible();
    await expect(text(page, /of free charging left/)).toBeVisible();

    await backend.holdSessions('stopping');
    await expectCharging(page);
    await expect(figure(page, 'energy')).toHaveText(/^[1-9]/);
    await expectAccessible(page, 'charging');

    // The first press hands the focus on to Stop, which must not get the second.
    await exactButton(page, 'Close').press('Enter', { delay: 150 });
    await page.keyboard.press('Enter');
    await expect(text(page, /^Please move your vehicle/)).toHaveCount(0);

    await backend.pauseCars(true);
    await expect(text(page, 'You have a grace period of 10 min')).toBeVisible();
    await backend.setSpeed(200);
    await expect(text(page, /^Billable idle time$/)).toBeVisible();
    await expect(text(page, /^Idle fees so far: .*\d/)).toBeVisible();
    await backend.setSpeed(10);
    await backend.pauseCars(false);
    await expect(text(page, 'Billable idle time paused')).toBeVisible();

    await backend.intervene({ ...END, status: 406 });
    await button(page, 'Stop Charging').click();
    await expect(text(page, /^The charger rejected the request/)).toBeVisible();
    await expectAccessible(page, 'refused');
    await button(page, 'Stop Charging').click();
    await expect(text(page, /You can unplug the cable now/)).toBeVisible();
    await backend.holdSessions('finished');
    await expect(summary(page)).toBeVisible();
    await expect(text(page, /^Idle fees so far: .*\d/)).toBeVisible();
    await backend.holdSessions();
    await expect(page.getByTestId('session-summary-container-cost')).toHaveText(/\d\s€/);
  },
);

road.describe('at night, where idling is free', () => {
  road.use({ startsAt: '2026-05-04T21:00:00Z', speed: 60 });

  road('the driver of a full car is told of the idle fee before it applies', async ({ page, backend }) => {
    await backend.changeTariff(1, { idleFeeGracePeriodMinutes: 1 });
    await backend.startSession(ANNA, SLOW);
    await page.goto('/');
    await expectCharging(page);
    await backend.pauseCars(true);
    await expect(text(page, /a night idle fee of 0,00.* may apply/)).toBeVisible();
    await expect(text(page, /applies now/)).toHaveCount(0);
  });
});

road('of two sessions Stop ends the chosen one, and the other goes on', async ({ page, backend }) => {
  await backend.startSession(ANNA, FAST);
  await page.goto('/');
  await expectCharging(page);
  const slow = await backend.startSession(ANNA, SLOW);
  await expect(button(page, /ID: 400101/)).toContainText(/Charging \d+%/);
  await expect(button(page, /ID: 400106/)).toContainText('Charging');
  await expectAccessible(page, 'list');

  await button(page, /ID: 400106/).click();
  // A charger that has recognised the car asks a question, which covers Stop. The answer can't be sent now.
  await backend.intervene({ verb: 'PATCH', path: '/app/profile/rfids/{id}', status: 500, times: 2 });
  const payload = { idTag: { id: 505 } };
  await backend.sendEvent({ userId: ANNA_ID, event: 'AutochargeAuthorizationDetected', payload });
  await button(page, 'Cancel').click();
  await expect(text(page, 'Something went wrong')).toBeVisible();
  await button(page, 'Cancel').click();
  await expect(button(page, 'Cancel')).toHaveCount(0);

  await button(page, 'Stop Charging').click();
  await expect(summary(page)).toBeVisible();
  const ends = (await backend.requests('POST')).filter(({ path }) => path.endsWith('/end'));
  expect(ends.map(({ path }) => path)).toEqual([`/app/session/${slow}/end`]);

  await page.getByTestId('home-tabs-active-session').click();
  await expect(text(page, 'Alexanderplatz')).toBeVisible();
  await expect(button(page, 'Stop Charging')).toBeEnabled();
});

road('a session that waits for its car has a Stop, and goes on by itself', async ({ page, backend }) => {
  await backend.setPlugIn(false);
  const id = await backend.startSession(ANNA, SLOW);
  await page.goto('/');
  await expect(text(page, 'Please plug in your vehicle to start charging.')).toBeVisible();

  // Its charger agrees to stop, and doesn't: nobody is told to plug in after that.
  await backend.intervene({ ...END, status: 200, body: {} });
  await button(page, 'Stop Charging').click();
  await expect(text(page, /You can unplug the cable now/)).toBeVisible();
  await expect(text(page, 'Please plug in your vehicle to start charging.')).toBeHidden();
  await backend.setPlugIn(true);
  await expectCharging(page);

  // The place of the charger can't be read.
  await backend.intervene({ verb: 'POST', path: '/app/locations', status: 500, times: 100 });
  await reload(page);
  await button(page, 'Stop Charging').click();
  await expect(summary(page)).toBeVisible();
  const seen = async () => (await backend.requests('PATCH', `/app/session/${id}`)).map(({ body }) => body);
  await expect.poll(seen).toEqual([{ summarySeen: true }]);
});

road('an end in the background opens the summary; a failed read offers another try', async ({ page, backend }) => {
  const id = await backend.startSession(ANNA, SLOW);
  await page.goto('/');
  await expectCharging(page);
  await setVisibility(page, 'hidden');
  await backend.changeSession(id, { status: 'finished', idleFeeEligible: false });
  await backend.intervene({ verb: 'GET', path: `/app/session/${id}`, status: 500, times: 3 });
  await setVisibility(page, 'visible');
  await button(page, 'Retry').click({ timeout: 30_000 });
  await expect(summary(page)).toBeVisible();
});

road('a charge that is over before its screen is loaded leaves no empty page', async ({ page, backend }) => {
  const id = await backend.startSession(ANNA, FAST);
  await page.route('**/ActiveSessionScreen-*.js', async (route) => {
    const isGone = page.waitForResponse(
      async (answer) => answer.url().endsWith('/session/ongoing') && (await answer.text()) === '[]',
    );
    await backend.changeSession(id, { status: 'finished', summarySeen: true });
    await backend.dropConnections();
    await isGone;
    await route.continue();
  });
  await page.goto('/');
  await expect(mapTab(page)).toHaveAttribute('aria-selected', 'true');

  // The next one ends while the phone sleeps, and another device opens its summary.
  const next = await backend.startSession(ANNA, SLOW);
  await page.getByTestId('home-tabs-active-session').click();
  await expectCharging(page);
  await setVisibility(page, 'hidden');
  await backend.changeSession(next, { status: 'finished', summarySeen: true });
  await setVisibility(page, 'visible');
  await expect(mapTab(page)).toHaveAttribute('aria-selected', 'true');
});

road(
  'a phone that wakes before its network opens the summary, or the map if that was seen elsewhere',
  async ({ page, context, backend }) => {
    const sleepThroughEnd = async (charger: typeof SLOW, summarySeen: boolean) => {
      const id = await backend.startSession(ANNA, charger);
      await page.goto('/');
      await expectCharging(page);
      await setVisibility(page, 'hidden');
      await context.setOffline(true);
      await backend.changeSession(id, { status: 'finished', idleFeeEligible: false, summarySeen });
      const isMissed = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/session/ongoing'));
      await setVisibility(page, 'visible');
      await isMissed;
      await context.setOffline(false);
    };
    await sleepThroughEnd(SLOW, false);
    await expect(summary(page)).toBeVisible();
    await sleepThroughEnd(FAST, true);
    await expect(mapTab(page)).toHaveAttribute('aria-selected', 'true');
  },
);

for (const [view, place] of [
  ['their list open the later one’s summary', 'Alexanderplatz'],
  ['the first one’s page open its summary', 'Town Hall Car Park'],
] as const) {
  road(`two charges that end while the phone sleeps on ${view}`, async ({ page, context, backend }) => {
    const ids = [await backend.startSession(ANNA, SLOW), await backend.startSession(ANNA, FAST)];
    await page.goto('/');
    await expect(button(page, /ID: 400106/)).toContainText('Charging');
    if (place === 'Town Hall Car Park') {
      await button(page, /ID: 400106/).click();
      await expect(button(page, 'Stop Charging')).toBeVisible();
    }
    await setVisibility(page, 'hidden');
    await context.setOffline(true);
    for (const id of ids) await backend.changeSession(id, { status: 'finished', idleFeeEligible: false });
    const isMissed = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/session/ongoing'));
    await setVisibility(page, 'visible');
    await isMissed;
    await context.setOffline(false);
    await expect(summary(page)).toBeVisible();
    await expect(text(page, place)).toBeVisible();
  });
}

road(
  'who wakes the phone on the page of the charger that they have used can scan the next',
  async ({ page, backend }) => {
    const id = await backend.startSession(ANNA, SLOW);
    await backend.changeSession(id, { status: 'finished', idleFeeEligible: true });
    await page.goto('/scanQR/400106');
    await expect(page.getByTestId('home-tabs-active-session')).toBeVisible();
    await expect(text(page, 'Town Hall Car Park')).toBeVisible();
    await setVisibility(page, 'hidden');
    await backend.changeSession(id, { idleFeeEligible: false });
    // The list of charges, which no longer names this one, is answered first.
    const isListRead = page.waitForResponse((answer) => answer.url().endsWith('/session/ongoing'));
    await page.route(`**/session/${id}?*`, async (route) => {
      await isListRead;
      await route.continue();
    });
    await setVisibility(page, 'visible');
    await page.getByRole('tab', { name: /Scan/ }).click();
    await page.getByRole('textbox').fill('400101');
    await button(page, 'Enter').click();
    await expect(text(page, 'Alexanderplatz')).toBeVisible();
  },
);

road.describe('in the afternoon', () => {
  road.use({ startsAt: '2026-06-10T15:00:00+02:00', hasTouch: true });

  road('an off-peak session waits for the night until it is boosted', async ({ page, backend }) => {
    const target = { top_up_kwh: 20, charge_by_time: '06:00' };
    const smartCharging = { enabled: true, mode: 'optimised_off_peak_dynamic_pricing', ...target } as const;
    await backend.startSession(ANNA, { evseId: 20_032, paymentMethodId: 201, smartCharging });
    await page.goto('/');
    await expect(text(page, /add 20 kWh by .* start at full power at 22:00/)).toBeVisible();
    await expectAccessible(page, 'off-peak');

    // Stop lies just below this press, and a finger takes what is near.
    const payload = { idTag: { id: 505 } };
    await backend.sendEvent({ userId: ANNA_ID, event: 'AutochargeAuthorizationDetected', payload });
    await pressOnceTooOften(button(page, 'Cancel'), (x, y) => page.touchscreen.tap(x, y));

    await backend.intervene({ verb: 'PATCH', path: '/app/session/{id}', status: 500 });
    await button(page, 'Boost Charge').click();
    await expect(text(page, /^Boost charging could not be started/)).toBeVisible();
    await reload(page);
    await pressOnceTooOften(button(page, 'Boost Charge'), (x, y) => page.mouse.click(x, y));
    await expect(figure(page, 'power')).toHaveText(/^11/);
    await expect(text(page, 'Night Saver CHARGING')).toBeHidden();
    await expect(button(page, 'Boost Charge')).toBeHidden();
    await expectAccessible(page, 'boosted');
    expect((await backend.requests('POST')).filter(({ path }) => path.endsWith('/end'))).toEqual([]);
  });
});

road('the bank is asked until it confirms, and then the car charges', async ({ page, backend }) => {
  await backend.changeOperator('DE', { payments: { paymentProcessor: { type: 'Stripe', publishableKey: 'pk_test' } } });
  await backend.holdSessions('starting');
  await backend.startSession(ANNA, { ...FAST, paymentMethodId: 202 });
  await page.goto('/');
  await button(page, 'Authenticate Now').click();
  await page.locator('dialog.bank').getByRole('button', { name: 'Close' }).click();
  await expect(text(page, /Reason: Strong Customer Authentication failed\. Please/)).toBeVisible();
  await expectAccessible(page, 'failed authentication');
  await page.getByRole('tab', { name: 'Help' }).click();
  await page.getByRole('tab', { name: 'Charging', exact: true }).click();
  await expect(page.getByRole('dialog')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(text(page, /Reason: Strong Customer/)).toBeHidden();

  await button(page, 'Authenticate Now').click();
  await pressOnPage(page, 'Confirm');
  await expect(button(page, 'Authenticate Now')).toBeHidden();
  await backend.holdSessions();
  await expectCharging(page);
});
