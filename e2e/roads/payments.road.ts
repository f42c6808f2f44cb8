import type { Page } from '@playwright/test';
import { expectAccessible } from '../harness/expectAccessible';
import { goBackByTwo } from '../harness/goBackByTwo';
import { exactButton, pressOnPage } from '../harness/locators';
import { expect, road } from '../harness/road';

const method = (page: Page, name: string) => page.getByRole('radio', { name });
const askToDelete = (page: Page, name: string) => method(page, name).locator('..').getByRole('button').click();
const choosePackage = (page: Page, id: number) => page.getByTestId(`topUpPackage-${id}`).click();
const acceptTerms = (page: Page) => page.getByRole('checkbox', { name: /Balance Terms/ }).click();
const balance = (page: Page) => page.getByTestId('current-balance-section');

road.describe('with a processor that has pages', () => {
  road.use({
    driver: 'anna@charge.demo',
    stored: { 'operator.country': 'DE' },
    expectedErrors: /status of (42[28]|503)|ERR_EMPTY_RESPONSE/,
  });

  road('a card is added, and the default deleted once another has taken its place', async ({ page, backend }) => {
    await page.goto('/payments');
    await expect(method(page, 'Visa 0119')).toContainText('expired in 8/2025');
    await expectAccessible(page, 'payment methods');
    await exactButton(page, 'Add').click();
    await pressOnPage(page, 'Maestro 0341');

    await askToDelete(page, 'Visa 4242');
    await exactButton(page, 'Yes, remove').click();
    const path = '/app/profile/payment_methods/{id}';
    await backend.intervene({ verb: 'PATCH', path, status: 422, body: { message: 'This card is blocked.' } });
    await page.getByRole('dialog').getByRole('radio', { name: 'Maestro 0341' }).click();
    await exactButton(page, 'Set as default and Delete').click();
    await expect(page.getByText('This card is blocked. The card deletion was cancelled.')).toBeVisible();
    await page.getByRole('alert').getByRole('button', { name: 'Close' }).click();
    await expect(page.getByRole('dialog')).toContainText('Confirm new default payment method');
    await exactButton(page, 'Set as default and Delete').click();

    await expect(page.getByText('Mastercard 3155 is now your default')).toBeVisible();
    await expect(method(page, 'Visa 4242')).toBeHidden();
    await expect(method(page, 'Mastercard 3155')).toBeChecked();

    // The answer takes long. The user can leave meanwhile.
    const removal = await backend.hold({ verb: 'DELETE', path });
    await askToDelete(page, 'Visa 0119');
    await exactButton(page, 'Yes, remove').click();
    await removal.reached();
    await exactButton(page, 'Back').last().click();
    await page.getByText('Pay via:').click();
    await removal.letGo();
    await expect(method(page, 'Visa 0119')).toBeHidden();
  });

  road('a double press tops up once; the wallet tells of it and keeps the receipt', async ({ page, backend }) => {
    await backend.changeUser('anna@charge.demo', { autoTopUpPackageId: 11 });
    await page.goto('/myBalance');
    await expect(balance(page)).toContainText('42,60');
    await expect(page.getByTestId('auto-top-up-section')).toContainText('£10,00');
    await expectAccessible(page, 'wallet');
    await exactButton(page, 'Top Up').click();
    await choosePackage(page, 1);
    await acceptTerms(page);
    await expectAccessible(page, 'a purchase');
    // A browser would repeat the purchase by itself.
    await backend.intervene({ verb: 'POST', path: '/app/top-up/{id}/purchase', loseAnswer: true });
    await exactButton(page, 'Buy').dblclick();
    await expect(page.getByText(/You have topped up 10,00/)).toBeVisible();
    await expect(balance(page)).toContainText('52,60');
    expect(await backend.books()).toMatchObject([{ amount: 10, method: 'Visa 4242', outcome: 'paid' }]);

    // The history can't be read again, but the old one stays: an error page would look like a failed purchase.
    const history = await backend.hold({ verb: 'GET', path: '/app/profile/balance_history', status: 503 });
    await backend.sendEvent({ userId: 101, event: 'BalanceUpdated', payload: { balance: 53, currency: { id: 1 } } });
    await history.reached();
    const answer = page.waitForResponse(/balance_history/);
    await history.letGo();
    await (await answer).finished();
    await expect(balance(page)).toContainText('53,00');

    const download = page.waitForEvent('download');
    await exactButton(page, 'Receipt').first().click();
    expect((await download).suggestedFilename()).toMatch(/^top-up-\d+\.pdf$/);
  });

  road('the bank’s page closed half-way pays nothing, and confirmed pays once', async ({ page, backend }) => {
    await page.goto('/myBalance/topUpBalance/1/202');
    await expect(page.getByRole('dialog')).toContainText('Mastercard 3155');
    await acceptTerms(page);
    await exactButton(page, 'Buy').click();
    await exactButton(page, 'Continue').click();
    await expect(page.frameLocator('iframe').getByText('Confirm your payment')).toBeVisible();
    await page.goBack();
    await expect(exactButton(page, 'Cancel')).toBeEnabled();
    expect(await backend.books()).toMatchObject([{ outcome: 'open' }]);

    await exactButton(page, 'Continue').click();
    await pressOnPage(page, 'Confirm');
    await expect(balance(page)).toContainText('52,60');
    await expect(balance(page)).toBeVisible();
    expect(await backend.books()).toMatchObject([{ outcome: 'paid' }]);
    expect((await backend.requests()).filter(({ path }) => path.endsWith('cancel-sca'))).toEqual([]);
  });

  road('a driver who comes back during a purchase isn’t asked to buy again', async ({ page, backend }) => {
    await page.goto('/myBalance');
    await exactButton(page, 'Top Up').click();
    await choosePackage(page, 1);
    await acceptTerms(page);
    const purchase = await backend.hold({ verb: 'POST', path: '/app/top-up/{id}/purchase' });
    await exactButton(page, 'Buy').click();
    await purchase.reached();
    await page.keyboard.press('Escape');
    await page.goBack();
    await exactButton(page, 'Top Up').click();
    await choosePackage(page, 1);
    await purchase.letGo();
    await expect(page.getByText(/You have topped up 10,00/)).toBeVisible();
    await expect(balance(page)).toContainText('52,60');
    await expect(page.getByRole('dialog')).toBeHidden();
  });

  road('a payment whose user has left before the bank asked is cancelled', async ({ page, backend }) => {
    await page.goto('/myBalance/topUpBalance/1/202');
    await acceptTerms(page);
    const purchase = await backend.hold({ verb: 'POST', path: '/app/top-up/{id}/purchase' });
    await exactButton(page, 'Buy').click();
    await purchase.reached();
    await page.getByRole('button', { name: /back/i }).last().click();
    await expect(balance(page)).toBeVisible();
    await purchase.letGo();
    await expect.poll(backend.books).toMatchObject([{ outcome: 'declined' }]);
    await expect(page.getByText('The Top Up package could not be purchased.')).toBeVisible();
  });

  road(
    'the bank’s yes counts when its question is cancelled just after it, or the app closed',
    async ({ page, backend }) => {
      const CANCELLING = { verb: 'PATCH', path: '/app/payment-transactions/{id}/cancel-sca' } as const;
      const buy = async () => {
        await exactButton(page, 'Buy').click();
        await exactButton(page, 'Continue').waitFor();
      };
      const confirm = async () => {
        const asked = (await backend.requests()).findLast(({ path }) => path.includes('/payment-transactions/'));
        await fetch(`${backend.url}/bank/payments/${asked?.path.match(/\d+/)?.[0]}/confirmed`);
      };
      await page.goto('/myBalance/topUpBalance/1/202');
      await acceptTerms(page);
      await buy();
      const cancelling = await backend.hold(CANCELLING);
      await exactButton(page, 'Cancel').click();
      await cancelling.reached();
      await confirm();
      await cancelling.letGo();
      await expect(page.getByText('You have topped up 10,00')).toBeVisible();
      await expect(balance(page)).toContainText('52,60');

      await page.goto('/myBalance/topUpBalance/1/202');
      await buy();
      await page.goto('about:blank');
      await confirm();
      await page.goto('/myBalance');
      await expect(page.getByText('You have topped up 10,00')).toBeVisible();
      await expect(balance(page)).toContainText('62,60');
      expect((await backend.books()).map(({ outcome }) => outcome)).toEqual(['paid', 'paid']);
    },
  );

  for (const way of ['buys again', 'goes forward to the banks']) {
    road(
      `a driver who leaves the bank’s page early and ${way} doesn’t pay the transfer twice`,
      async ({ page, backend }) => {
        const paymentProcessor = { supportsBankTransfers: true, supportedBankTransferTypes: ['pse' as const] };
        await backend.changeOperator('DE', { payments: { paymentProcessor } });
        await page.goto('/myBalance');
        await exactButton(page, 'Top Up').click();
        const buy = async () => {
          await choosePackage(page, 1);
          await acceptTerms(page);
          await exactButton(page, 'Buy').click();
        };
        await buy();
        await page.getByRole('button', { name: 'Southern Savings Bank' }).click();
        const bank = page.locator('iframe');
        await expect(bank).toBeVisible();
        const address = await bank.getAttribute('src');
        await goBackByTwo(page);
        if (way === 'buys again') {
          await buy();
          await expect(page.getByTestId('top-up-confirmation-buy-button')).toHaveAttribute('aria-busy', 'true');
        } else {
          await page.goForward();
          await page.getByRole('button', { name: 'Northern Savings Bank' }).click();
        }
        // The bank takes a moment to confirm.
        await fetch(`${address}/confirmed`);
        await expect(page.getByText('You have topped up 10,00')).toBeVisible();
        await expect(balance(page)).toContainText('52,60');
        expect(await backend.books()).toMatchObject([{ outcome: 'paid' }]);
      },
    );
  }

  road('the wallet opens without its vouchers while these can’t be read', async ({ page, backend }) => {
    await backend.intervene({ verb: 'GET', path: '/app/profile/vouchers', status: 503, times: 20 });
    await page.goto('/myBalance');
    await exactButton(page, 'Top Up').click();
    await expect(page.getByTestId('topUpPackage-1')).toBeVisible();
    expect(await backend.waitingInterventions()).toHaveLength(1);
  });

  road('a voucher is refused, and one from a link is credited', async ({ page }) => {
    await page.goto('/redeemVoucher/NONSENSE');
    await expect(page.getByText('This voucher is unknown or already used.').first()).toBeVisible();
    await page.getByLabel('Enter Voucher Code').fill('WELCOME-10');
    await exactButton(page, 'Redeem Voucher').click();
    await expect(balance(page)).toContainText('52,60');
    await page.goto('/redeemVoucher/SUMMER-25');
    await expect(balance(page)).toContainText('77,60');
  });
});

road.describe('with a processor that has a sheet', () => {
  road.use({
    driver: 'gwen@charge.demo',
    stored: { 'operator.country': 'GB' },
    expectedErrors: /status of 4(02|28)|ERR_FAILED.*secrets/,
  });

  road('a mandate is saved once its account is good, and the phone’s wallet tops up', async ({ page, backend }) => {
    await page.goto('/myBalance/topUpBalance/11');
    await exactButton(page, 'Change Payment Method').click();
    await exactButton(page, 'Add Payment Method').click();
    await page.getByText('Add SEPA Transfer').click();
    await page.getByLabel('IBAN').fill('DE62370400440532013001');
    await page.getByLabel('Full name').fill('Gwen Pritchard');
    await page.getByLabel('E-mail').fill('gwen@charge.demo');
    await exactButton(page, 'Add SEPA Transfer').click();
    await expect(page.getByText('We cannot add a payment method').first()).toBeVisible();
    await page.getByLabel('IBAN').fill('DE89370400440532013000');
    await exactButton(page, 'Add SEPA Transfer').click();
    await expect(method(page, 'SEPA 3000')).toBeVisible();

    await exactButton(page, 'Google Pay').click();
    await acceptTerms(page);
    await exactButton(page, 'Buy').click();
    await pressOnPage(page, 'Confirm');
    await expect(balance(page)).toBeVisible();
    await expect(balance(page)).toContainText('£13.20');
    expect(await backend.books()).toMatchObject([{ method: 'wallet', outcome: 'paid' }]);
  });

  road('money that has gone is not asked for again, whatever became of its sheet', async ({ page, backend }) => {
    const buy = async (way: string) => {
      await exactButton(page, 'Top Up').click();
      await choosePackage(page, 11);
      await exactButton(page, 'Change Payment Method').click();
      await page.getByText(way).click();
    };
    await page.goto('/myBalance');
    await buy('Google Pay');
    await acceptTerms(page);
    await exactButton(page, 'Buy').click();
    const address = await page.locator('dialog iframe').getAttribute('src');
    await fetch(`${address}/confirmed`);
    await page.locator('dialog').getByRole('button', { name: 'Close' }).click();
    await expect(balance(page)).toContainText('£13.20');

    // The app was closed while the sheet was open. It finds the payment at the next press.
    await buy('Google Pay');
    await acceptTerms(page);
    await exactButton(page, 'Buy').click();
    await fetch(`${await page.locator('dialog iframe').getAttribute('src')}/confirmed`);
    await page.goto('/myBalance');
    await buy('Google Pay');
    await acceptTerms(page);
    await exactButton(page, 'Buy').click();
    await expect(page.getByText('You have topped up £10.00')).toBeVisible();
    await expect(balance(page)).toContainText('£23.20');

    // The network fails together with the answer, and the driver goes back to the screen where they can buy.
    await page.route('**/bank/secrets/*/account', async (route) => {
      await route.fetch();
      await page.route('**/bank/secrets/*', (next) => next.abort());
      await route.abort();
    });
    await buy('SEPA pay now');
    await acceptTerms(page);
    await exactButton(page, 'Buy').click();
    await page.getByLabel('IBAN').fill('DE89370400440532013000');
    await page.getByLabel('Full name').fill('Gwen Pritchard');
    await page.getByLabel('E-mail').fill('gwen@charge.demo');
    const isLost = page.waitForEvent('requestfailed');
    await exactButton(page, 'Pay with SEPA').click();
    await isLost;
    await page.goBack();
    await expect(page.getByTestId('top-up-confirmation-buy-button')).toHaveAttribute('aria-busy', 'true');
    await page.unroute('**/bank/secrets/*');
    await expect(page.getByText('Your SEPA transfer is processing.')).toBeVisible();
    await expect(balance(page)).toContainText('£33.20');
    expect((await backend.books()).map(({ outcome }) => outcome)).toEqual(['paid', 'paid', 'paid']);
  });

  road('the automatic top-up begins with a purchase that the bank confirms, and ends', async ({ page, backend }) => {
    await page.goto('/payments');
    await method(page, 'Mastercard 3155').click();
    await expect(page.getByText('Payment method updated!')).toBeVisible();

    await page.goto('/myBalance/autoTopUp');
    await page.getByRole('switch').click();
    await choosePackage(page, 11);
    await expect(page.getByRole('dialog')).toContainText('(Mastercard 3155) will be charged £10.00 now');
    await exactButton(page, 'Confirm').click();
    await exactButton(page, 'Continue').click();
    // The backend never hears that the sheet was closed, so after a while the payment is offered again.
    await page.locator('dialog').getByRole('button', { name: 'Close' }).click();
    await exactButton(page, 'Continue').click();
    await pressOnPage(page, 'Confirm');
    await expect(page.getByTestId('auto-top-up-section')).toContainText('£10.00');
    expect(await backend.books()).toMatchObject([{ outcome: 'paid' }]);

    await exactButton(page, 'Settings').click();
    await page.getByRole('switch').click();
    await page.goBack();
    await expect(page.getByTestId('auto-top-up-section')).toContainText('Off');
  });
});
