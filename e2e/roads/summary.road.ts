import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { expectAccessible } from '../harness/expectAccessible';
import { goBackByTwo } from '../harness/goBackByTwo';
import { pressOnPage, text } from '../harness/locators';
import { expect, road } from '../harness/road';
import { setVisibility } from '../harness/setVisibility';
import type { RoadBackend } from '../harness/startBackend';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const openSummary = (page: Page, id: number) => page.goto(`/page/charging_session_summary/${id}`);
const choose = (page: Page, name: string | RegExp) => page.getByRole('radio', { name }).click();

/** Lets Anna's session end like this while the app shows it. */
const watchItEnd = async (page: Page, backend: RoadBackend, ending: Parameters<RoadBackend['changeSession']>[1]) => {
  await backend.holdSessions('starting');
  const id = await backend.startSession('anna@charge.demo', { evseId: 20_001 });
  await page.goto('/');
  await expect(page.getByTestId('charging-container-energy')).toBeVisible({ timeout: 40_000 });
  // The app may not hear events yet.
  await expect(async () => {
    await backend.changeSession(id, { status: 'finished', idleFeeEligible: false, ...ending });
    await expect(text(page, 'Session Summary')).toBeVisible();
  }).toPass();
  return id;
};

// A receipt that isn't written yet is a 404.
road.use({
  driver: 'paula@charge.demo',
  stored: { 'operator.country': 'DE' },
  expectedErrors: /status of (404|409)|INTERNET_DISCONNECTED/,
});

road('a declined card is changed, the bank confirms, and the receipt comes by itself', async ({ page, backend }) => {
  await openSummary(page, 30_915);
  await expect(text(page, /could not charge the full amount.*Amount paid: \d/s)).toBeVisible();
  await expectAccessible(page, 'partly paid');
  await button(page, 'Change Payment Method').click();
  await choose(page, 'Maestro 0341');
  await button(page, 'Try Again').click();
  await expect(page.getByRole('dialog')).toContainText('Your card was declined.');

  await button(page, 'Change Payment Method').click();
  await choose(page, 'Mastercard 3155');
  await button(page, 'Try Again').click();
  await button(page, 'Continue').click();
  await page.locator('iframe').waitFor();
  await button(page, /back/i).click();
  await button(page, 'Continue').click();
  await backend.setSpeed(3);
  // The app sees the bank's last page before the backend hears of the payment.
  let confirmation = '';
  await page.route('**/confirmed', async (route) => {
    confirmation = route.request().url();
    await route.fulfill({ response: await route.fetch({ url: `${backend.url}/bank` }) });
  });
  const answer = page.waitForResponse(/session\/30915\?/);
  await pressOnPage(page, 'Confirm');
  await (await answer).finished();
  await expect(text(page, 'VAT included')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await fetch(confirmation);
  await expect(text(page, 'Paid via')).toBeVisible();
  expect(await backend.books()).toMatchObject([
    { outcome: 'declined' },
    { outcome: 'paid', method: 'Mastercard 3155' },
  ]);

  const [file] = await Promise.all([page.waitForEvent('download'), button(page, 'Download Receipt(s)').click()]);
  expect(file.suggestedFilename()).toBe('receipt-30915.pdf');
  expect(readFileSync(await file.path(), 'latin1')).toMatch(/^%PDF/);
  await expectAccessible(page, 'paid');
});

road('who has deleted the card that the bank asks about pays with another', async ({ page, backend }) => {
  await openSummary(page, 30_918);
  await expect(button(page, 'Continue')).toBeEnabled();
  await page.goto('/payments');
  await page.getByRole('radio', { name: 'Mastercard 3155' }).locator('..').getByRole('button').click();
  await button(page, 'Yes, remove').click();
  await expect(page.getByRole('radio', { name: 'Mastercard 3155' })).toBeHidden();
  await openSummary(page, 30_918);
  await button(page, 'Change Payment Method').click();
  await choose(page, 'Visa 4242');
  await button(page, 'Try Again').click();
  await expect(text(page, 'Thank you!')).toBeVisible();
  expect(await backend.books()).toMatchObject([{ outcome: 'declined' }, { outcome: 'paid', method: 'Visa 4242' }]);
});

road('a pending session moves to the balance after a refusal', async ({ page, backend }) => {
  await openSummary(page, 30_914);
  await expect(text(page, 'Your payment is pending.')).toBeVisible();
  await expectAccessible(page, 'pending');
  await button(page, /^Change$/).click();
  await button(page, 'Add').click();
  await pressOnPage(page, 'Maestro 0341');
  await expect(page.getByRole('radio', { name: 'Maestro 0341' })).toHaveCount(2);
  await choose(page, /^Balance/);
  await backend.intervene({ verb: 'PATCH', path: '/app/session/{id}', status: 409 });
  await button(page, 'Confirm').click();
  await button(page, 'Try Again').click();
  await expect(text(page, 'The payment method was changed to "Balance".')).toBeVisible();
  await expect(text(page, 'Paid via')).toBeVisible();
  expect(await backend.books()).toMatchObject([{ outcome: 'paid', method: 'balance' }]);
});

road('a payment that is declined while the phone sleeps is offered again', async ({ page, context, backend }) => {
  await openSummary(page, 30_914);
  const pending = text(page, 'Your payment is pending.');
  await expect(pending).toBeVisible();
  await setVisibility(page, 'hidden');
  await context.setOffline(true);
  await backend.changeSession('30914', { paymentStatus: 'failed', amountDue: 5 });
  const isMissed = page.waitForEvent('requestfailed', (request) => request.url().includes('/session/30914?'));
  await setVisibility(page, 'visible');
  await isMissed;
  await expect(pending).toBeVisible();
  await context.setOffline(false);
  await expect(button(page, 'Try Again')).toBeVisible();
});

road('a transfer is begun at a bank that was searched for', async ({ page, backend }) => {
  const paymentProcessor = { supportsBankTransfers: true, supportedBankTransferTypes: ['pse' as const] };
  await backend.changeOperator('DE', { payments: { paymentProcessor } });
  await openSummary(page, 30_916);
  await expect(text(page, 'Proceed with the payment')).toBeVisible();
  await button(page, 'Change Payment Method').click();
  await choose(page, /bank transfer/i);
  await button(page, 'Try Again').click();
  await page.getByRole('textbox', { name: 'Search' }).fill('none');
  await expect(text(page, 'No banks match your search')).toBeVisible();
  await page.getByRole('textbox', { name: 'Search' }).fill('SOUTH');
  await button(page, 'Southern Savings Bank').dblclick();
  await pressOnPage(page, 'Confirm');
  await expect(text(page, 'Processing bank transfer. Please wait.')).toBeVisible();
  await expect(text(page, 'Paid via')).toBeVisible();
  expect(await backend.books()).toMatchObject([{ outcome: 'paid', method: 'bank_transfer' }]);
});

for (const way of ['presses again', 'goes forward to the banks']) {
  road(`who has left the bank’s page after a yes, and ${way}, pays once`, async ({ page, backend }) => {
    const paymentProcessor = { supportsBankTransfers: true, supportedBankTransferTypes: ['pse' as const] };
    await backend.changeOperator('DE', { payments: { paymentProcessor } });
    await openSummary(page, 30_916);
    await button(page, 'Change Payment Method').click();
    await choose(page, /bank transfer/i);
    await button(page, 'Try Again').click();
    await button(page, 'Southern Savings Bank').click();
    const bank = page.locator('iframe');
    await expect(bank).toBeVisible();
    const address = await bank.getAttribute('src');
    await goBackByTwo(page);
    await expect(button(page, 'Try Again')).toBeVisible();
    if (way === 'presses again') {
      await button(page, 'Try Again').click();
      await expect(text(page, 'Your payment is in progress')).toBeVisible();
    } else {
      await page.goForward();
      await button(page, 'Northern Savings Bank').click();
    }
    // The bank's yes takes a moment.
    await fetch(`${address}/confirmed`);
    await expect(text(page, 'Paid via')).toBeVisible();
    expect(await backend.books()).toMatchObject([{ outcome: 'paid', method: 'bank_transfer' }]);
  });
}

road('a wallet that waits opens by itself', async ({ page, backend }) => {
  await openSummary(page, 30_917);
  await pressOnPage(page, 'Confirm');
  await expect(text(page, 'Thank you!')).toBeVisible();
  await expect(text(page, 'Google Pay')).toBeVisible();
  expect(await backend.books()).toMatchObject([{ outcome: 'paid', method: 'wallet' }]);
});

road('who closes the wallet may pay with a card', async ({ page, backend }) => {
  await openSummary(page, 30_917);
  await page.locator('dialog').getByRole('button', { name: 'Close' }).click();
  await button(page, 'Change Payment Method').click();
  await choose(page, 'Visa 4242');
  await button(page, 'Try Again').click();
  await expect(text(page, 'Thank you!')).toBeVisible();
  expect(await backend.books()).toMatchObject([{ outcome: 'declined' }, { outcome: 'paid', method: 'Visa 4242' }]);
});

road('a wallet that was closed after it has paid is thanked too', async ({ page, backend }) => {
  await openSummary(page, 30_917);
  const address = await page.locator('dialog iframe').getAttribute('src');
  await fetch(`${address}/confirmed`);
  await page.locator('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(text(page, 'Thank you!')).toBeVisible();
  await expect(text(page, 'Paid via')).toBeVisible();
  expect(await backend.books()).toMatchObject([{ outcome: 'paid', method: 'wallet' }]);
});

road.describe(() => {
  // The app takes Anna for a guest; to the backend that makes no difference here.
  road.use({ driver: 'anna@charge.demo', stored: { 'operator.country': 'DE', is_ad_hoc: true, terms_accepted: true } });

  road('a guest stays until they have paid, and then leaves to the map and is forgotten', async ({ page, backend }) => {
    await page.addLocatorHandler(button(page, 'Skip for now'), (skip) => skip.click(), { times: 1 });
    await watchItEnd(page, backend, {
      paymentStatus: 'failed',
      paymentMethodId: 201,
      paymentMethodType: 'card',
      totalAmount: 5,
      amountDue: 5,
    });
    await expect(page.getByRole('dialog')).toContainText('Visa 4242');
    await button(page, 'Try Again').waitFor();
    await page.keyboard.press('Escape');
    await button(page, 'Try Again').click();
    await expect(text(page, 'Thank you!')).toBeVisible();
    await button(page, /back/i).click();
    await expect(page.getByTestId('SearchField')).toBeVisible();
    await expect.poll(() => page.evaluate(() => localStorage.getItem('app:auth.token'))).toBeNull();
  });
});

road.describe(() => {
  road.use({ driver: 'anna@charge.demo' });

  road('once the balance is used up, the next charger names who pays there', async ({ page, backend }) => {
    await backend.changeUser('anna@charge.demo', {
      paymentMethods: [
        { id: 201, name: 'Visa 4242', methodType: 'card', cardNetwork: 'visa', default: true, hasExpired: false },
        {
          id: 274,
          name: 'Couriers',
          methodType: 'corporate',
          cardNetwork: 'unknown',
          default: false,
          hasExpired: false,
        },
      ],
    });
    await backend.changeEvse('400102', { corporateBillingAsDefaultPaymentMethod: 274 });
    await watchItEnd(page, backend, { paymentStatus: 'paid', stopReason: 'balance_exceeded' });
    await expect(text(page, 'Charging stopped')).toBeVisible();
    await page.keyboard.press('Escape');
    await page.getByRole('tab', { name: /Scan/ }).click();
    await page.getByRole('textbox').fill('400102');
    await button(page, 'Enter').click();
    await expect(text(page, 'Couriers')).toBeVisible();
  });

  road('a session that used up the balance is marked as seen and offers another card', async ({ page, backend }) => {
    const id = await watchItEnd(page, backend, { paymentStatus: 'paid', stopReason: 'balance_exceeded' });
    await expect(text(page, 'Charging stopped')).toBeVisible();
    await button(page, 'Change Payment Method').click();
    await expect(page.getByRole('radio', { name: 'Visa 4242' })).toBeChecked();
    await button(page, 'Add').click();
    await pressOnPage(page, 'Maestro 0341');
    await expect(page.getByRole('radio', { name: 'Maestro 0341' })).toBeChecked();
    await choose(page, 'Mastercard 3155');
    await button(page, 'Top Up Balance').click();
    await expect(text(page, 'Charging stopped')).toBeHidden();
    expect((await backend.requests('PATCH', `/app/session/${id}`)).map(({ body }) => body)).toEqual([
      { summarySeen: true },
    ]);
  });
});

road.describe(() => {
  road.use({ driver: 'anna@charge.demo', startsAt: '2026-05-20T12:00:00Z' });

  road('the history pages through its periods, and opens a summary', async ({ page, backend }) => {
    const allAsked = async () =>
      (await backend.requests('GET', '/app/profile/session_history')).map(({ query }) => query);
    const asked = async () => (await allAsked()).at(-1);
    const choosePeriod = async (name: string) => {
      await page.getByRole('combobox', { name: 'Period' }).click();
      await choose(page, name);
    };
    const views = page.getByRole('button', { name: /^View/ });
    await page.goto('/');
    await button(page, 'More options').click();
    await text(page, /History/).click();
    await expect(views).toHaveCount(8);
    expect(await asked()).toContain('start_date=2026-04-20&end_date=2026-05-20');
    await expectAccessible(page, 'history');

    // Entries that come back above the first one don't push the list down.
    for (const _ of ['hidden', 'shown']) await page.getByRole('checkbox', { name: 'Public' }).click();
    await expect(views).toHaveCount(8);
    await expect(page.getByRole('combobox', { name: 'Period' })).toBeInViewport();

    await choosePeriod('Custom period');
    await button(page, /^From date/).click();
    await page.locator('input[type=date]').fill('2026-05-10');
    await button(page, 'Set custom period').click();
    await expect(views).toHaveCount(2);

    await choosePeriod('All');
    await page.getByRole('checkbox', { name: 'Home' }).click();
    await expect(async () => {
      await views.last().scrollIntoViewIfNeeded();
      expect(await asked()).toBe('page=4&perPage=10');
    }).toPass();
    // On the way, rows were reused for other entries; the Tab key still reaches them from top to bottom.
    await expect(async () => {
      const tops = await views.evaluateAll((buttons) => buttons.map((each) => each.getBoundingClientRect().top));
      expect(tops).toEqual(tops.toSorted((a, b) => a - b));
    }).toPass();
    await views.last().click();
    await expect(page.getByTestId('session-summary-container-energy')).toContainText('kWh');
    const before = (await allAsked()).length;
    await button(page, /back/i).click();
    // As the list is still scrolled to its end, further pages may follow at once.
    await expect.poll(async () => (await allAsked()).slice(before)).toContain('page=1&perPage=10');
    expect(await backend.requests('PATCH')).not.toContainEqual(
      expect.objectContaining({ body: { summarySeen: true } }),
    );
  });
});
