import type { Page } from '@playwright/test';
import { expectAccessible } from '../harness/expectAccessible';
import { pressOnPage, text } from '../harness/locators';
import { expect, road } from '../harness/road';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });
const answer = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).click();
const openFromMenu = async (page: Page, plan: string) => {
  await page.goto('/');
  await button(page, 'More options').click();
  await button(page, plan).click();
};
const card = { id: 1, methodType: 'card', cardNetwork: 'visa', default: true, hasExpired: false } as const;
const askingCard = [{ ...card, name: 'Visa 3155' }];

road.use({ stored: { 'operator.country': 'DE' } });

road.describe('a driver without a plan', () => {
  road.use({ driver: 'rita@charge.demo' });

  road('has the operator bill one, then switches to one that the card pays', async ({ page, backend }) => {
    await openFromMenu(page, 'N/A Subscription');
    await button(page, /^Company Car/).click();
    await expect(button(page, 'Activate Subscription')).toBeDisabled();
    await button(page, 'Select').click();
    await page.getByRole('radio', { name: 'Charge Demo' }).click();
    await expectAccessible(page, 'plans');
    await button(page, 'Activate Subscription').click();
    await expect(text(page, /added to your Charge Demo account/)).toBeVisible();
    await page.getByRole('checkbox', { name: /Subscription Terms/ }).click();
    await answer(page, 'Confirm');
    await expect(text(page, 'Activated successfully')).toBeVisible();

    await button(page, /^Home and Away/).click();
    await button(page, 'Switch Plan').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).dblclick();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    expect((await backend.requests('POST', '/app/subscriptions/activate')).map(({ body }) => body)).toEqual([
      { plan: 15, terms: { 41: true } },
      { plan: 13, paymentMethod: 1120 },
    ]);
    expect(await backend.books()).toMatchObject([{ amount: 7.5, method: 'external', outcome: 'paid' }]);
  });

  road('takes the one that her charger requires on its page', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('tab', { name: 'Home Charging' }).click();
    await button(page, 'Activate Subscription').click();
    await page.getByRole('checkbox', { name: /Subscription Terms/ }).click();
    await button(page, 'Confirm').click();
    await expect(text(page, 'Activated successfully')).toBeVisible();
    await expect(page.getByText('Plan Details')).toHaveCount(0);
  });

  road('pays what she owes for charging before she takes another one there', async ({ page, backend }) => {
    await backend.changeCharger(611, { record: { subscription: { subscriptionPlanIds: [11] } } });
    const plan = { id: 13, name: 'Home and Away', type: 'post-paid', currencyId: 1, operatorCountry: 'DE' } as const;
    const fees = { totalAmount: { due: 30.6 }, chargingFeeAmount: { total: 30.6, paid: 0, due: 30.6 } };
    await backend.changeUser('rita@charge.demo', {
      subscription: { plan, status: 'expired', hasFailedPayment: true, fees },
    });
    await page.goto('/');
    await page.getByRole('tab', { name: 'Home Charging' }).click();
    await expect(page.getByText(/30,60\s€/)).toBeVisible();
    await page.getByRole('checkbox', { name: /Subscription Terms/ }).click();
    await button(page, 'Pay Now').click();
    await button(page, 'Switch Plan').waitFor();
    expect(await backend.books()).toMatchObject([{ amount: 30.6, outcome: 'paid' }]);
  });

  road('chooses among several there, and is thanked once her bank has agreed', async ({ page, backend }) => {
    await backend.changeCharger(611, { record: { subscription: { subscriptionPlanIds: [11, 13] } } });
    await backend.changeUser('rita@charge.demo', { paymentMethods: askingCard });
    await page.goto('/');
    await page.getByRole('tab', { name: 'Home Charging' }).click();
    await button(page, /^City/).click();
    await button(page, 'Activate Subscription').click();
    await page.getByRole('checkbox', { name: /Subscription Terms/ }).click();
    await button(page, 'Confirm').click();
    await button(page, 'Authenticate').click();
    await pressOnPage(page, 'Confirm');
    await expect(text(page, 'Thank you!')).toBeVisible();
    await expect(text(page, 'Monthly Charging Statistics')).toBeVisible();
  });
});

road.describe('a post-paid plan', () => {
  road.use({ driver: 'otto@charge.demo', expectedErrors: /status of 500/ });

  road('shows its fees, is cancelled with what is due, and renewed', async ({ page, backend }) => {
    await openFromMenu(page, 'Home and Away');
    await button(page, 'View Charging Fees').click();
    await page.getByRole('checkbox', { name: 'Paid' }).click();
    await expect(page.getByTestId('SubscriptionBillingHistoryGroup')).toHaveText([/Kollwitzplatz.*18,20\s€/]);
    await button(page, 'Close').click();

    await button(page, 'Cancel Subscription').click();
    await expect(text(page, /fees due \(25,60\s€\)/)).toBeVisible();
    // A session has ended elsewhere: the user must see what it costs before they pay.
    await backend.changeUser('otto@charge.demo', {
      subscription: { fees: { totalAmount: { due: 30.6 }, chargingFeeAmount: { due: 23.2 } } },
    });
    await answer(page, 'Confirm');
    await expect(page.getByRole('alert').filter({ hasText: /Amount due: 30,60\s€/ })).toBeVisible();
    await expect(text(page, /fees due \(30,60\s€\)/)).toBeVisible();
    expect(await backend.books()).toEqual([]);
    await answer(page, 'Confirm');
    await expect(text(page, 'Expiry date')).toBeVisible();
    await button(page, 'View Billing History').click();
    await expect(text(page, '7,40 € base fee + 23,20 € charging fees')).toBeVisible();
    await button(page, 'Close').click();

    await button(page, 'Reactivate Subscription').click();
    await page.getByRole('checkbox', { name: /Subscription Terms/ }).click();
    await answer(page, 'Confirm');
    await expect(text(page, 'Renewed successfully')).toBeVisible();
  });

  road('is cancelled also where its operator sells none any more', async ({ page, backend }) => {
    await backend.changeOperator('DE', { plans: [], global: { features: { subscriptions: { isEnabled: false } } } });
    // The menu names the plan once it could be read.
    await backend.intervene({ verb: 'GET', path: '/app/settings/subscriptions', status: 500, times: 2 });
    await openFromMenu(page, 'Home and Away');
    await button(page, 'View Charging Fees').click();
    await expect(page.getByText('Total charging fees').locator('xpath=../..')).toContainText(/30,60\s€/);
    await button(page, 'Close').click();
    await button(page, 'Cancel Subscription').click();
    await answer(page, 'Confirm');
    await expect(text(page, 'Expiry date')).toBeVisible();
  });

  road('that is suspended is paid by the balance where no card can be charged', async ({ page, backend }) => {
    await backend.changeOperator('DE', { plans: [], payments: { paymentProcessor: null } });
    await backend.changeUser('otto@charge.demo', {
      paymentMethods: [],
      profile: { balances: [{ amount: 42.6, currencyId: 1 }] },
      subscription: { status: 'suspended', hasFailedPayment: true },
    });
    await openFromMenu(page, 'Home and Away');
    await expect(button(page, /Pay now/i)).toBeVisible();
    await expect(button(page, 'Change Payment Method')).toHaveCount(0);
    await button(page, /Pay now/i).click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Confirm' }).click();
    await expect(button(page, 'Cancel Subscription')).toBeVisible();
    expect(await backend.books()).toMatchObject([{ amount: 25.6, method: 'balance', outcome: 'paid' }]);
  });

  road('is suspended until the bank has confirmed its payment', async ({ page, backend }) => {
    await backend.changeUser('otto@charge.demo', {
      paymentMethods: askingCard,
      subscription: { endDate: '2020-01-01T00:00:00Z' },
    });
    await openFromMenu(page, 'Home and Away');
    await expect(text(page, /has been suspended/)).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByText('Otto Richter')).toBeVisible();
    await text(page, 'Home and Away').click();

    await button(page, /Pay now/i).click();
    await page.locator('iframe').waitFor();
    await page.goBack();
    await button(page, 'Authenticate').click();
    await pressOnPage(page, 'Confirm');
    await expect(text(page, 'Thank you!')).toBeVisible();
    await expect(button(page, 'Cancel Subscription')).toBeVisible();
    expect((await backend.books()).map(({ outcome }) => outcome)).toEqual(['declined', 'paid']);
  });

  road('is paid with another card if the one that the bank asks about is gone', async ({ page, backend }) => {
    await backend.changeUser('otto@charge.demo', {
      paymentMethods: askingCard,
      subscription: { endDate: '2020-01-01T00:00:00Z' },
    });
    await openFromMenu(page, 'Home and Away');
    await button(page, /Pay now/i).click();
    await page.locator('iframe').waitFor();
    await page.goBack();
    await button(page, 'Authenticate').waitFor();
    await backend.changeUser('otto@charge.demo', { paymentMethods: [{ ...card, id: 2, name: 'Visa 4242' }] });
    await openFromMenu(page, 'Home and Away');
    await answer(page, 'Cancel');
    await button(page, /Pay now/i).click();
    await expect(text(page, 'Thank you!')).toBeVisible();
    expect((await backend.books()).map(({ outcome }) => outcome)).toEqual(['declined', 'declined', 'paid']);
  });
});

road.describe('a pre-paid plan', () => {
  road.use({ driver: 'anna@charge.demo', expectedErrors: /status of (500|422)/ });

  road('has no other for sale beside it while it could not be read', async ({ page, backend }) => {
    await backend.intervene({ verb: 'GET', path: '/app/settings/subscriptions', status: 500, times: 100 });
    await openFromMenu(page, 'N/A Subscription');
    await expect(button(page, 'Retry')).toBeVisible();
    await expect(button(page, /^City/)).toBeHidden();
  });

  road('is paid with another card once the usual one was declined', async ({ page, backend }) => {
    const declined = { ...card, name: 'Maestro 0341' };
    const other = { ...card, id: 2, name: 'Visa 4242', default: false };
    await backend.changeUser('anna@charge.demo', {
      paymentMethods: [declined, other],
      subscription: { status: 'suspended', hasFailedPayment: true },
    });
    await openFromMenu(page, 'Commuter');
    const payNow = async () => {
      await button(page, /Pay now/i).click();
      await page.getByRole('alertdialog').getByRole('button', { name: 'Confirm' }).click();
    };
    await payNow();
    await expect(text(page, 'Your card was declined.')).toBeVisible();
    await button(page, 'Change Payment Method').click();
    await expect(page.getByRole('radio', { name: 'Maestro 0341' })).toBeChecked();
    await expect(button(page, 'Add')).toBeVisible();
    await page.getByRole('radio', { name: 'Visa 4242' }).click();
    await payNow();
    await expect(button(page, 'Cancel Subscription')).toBeVisible();
    expect(await backend.books()).toMatchObject([{ outcome: 'declined' }, { method: 'Visa 4242', outcome: 'paid' }]);
  });

  road('is begun again with the balance where its operator takes no cards any more', async ({ page, backend }) => {
    await backend.changeOperator('DE', { payments: { paymentProcessor: null } });
    await backend.changeUser('anna@charge.demo', { subscription: { status: 'expired' }, paymentMethods: [] });
    await openFromMenu(page, 'Commuter');
    await button(page, 'Reactivate Subscription').click();
    await page.getByRole('checkbox', { name: /Subscription Terms/ }).click();
    await answer(page, 'Confirm');
    await expect(text(page, 'Activated successfully')).toBeVisible();
    expect(await backend.books()).toMatchObject([{ amount: 34.9, method: 'balance', outcome: 'paid' }]);
  });

  road(
    'is begun again after a failed payment by one question, however often "Pay now" is pressed',
    async ({ page, backend }) => {
      await backend.changeUser('anna@charge.demo', { subscription: { hasFailedPayment: true } });
      await openFromMenu(page, 'Commuter');
      const payNow = await button(page, /Pay now/i).elementHandle();
      await payNow?.click();
      await expect(page.getByRole('alertdialog')).toBeVisible();
      // On a phone a second press may come before the alert.
      await payNow?.dispatchEvent('click');
      await page.getByRole('alertdialog').getByRole('button', { name: 'Confirm' }).click();
      await expect(button(page, 'Cancel Subscription')).toBeVisible();
      await expect(page.locator('dialog')).toHaveCount(0);
      expect(await backend.books()).toMatchObject([{ amount: 34.9, outcome: 'paid' }]);
    },
  );
});
