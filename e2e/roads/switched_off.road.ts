import { button, pressOnPage, text } from '../harness/locators';
import { expectCharging } from '../harness/expectCharging';
import { expect, road } from '../harness/road';
import { setVisibility } from '../harness/setVisibility';
import { showToCamera } from '../harness/showToCamera';

const HOME_SESSION = '30005';

road.use({ driver: 'anna@charge.demo', stored: { 'operator.country': 'DE' }, expectedErrors: /status of 40[348]/ });

road('what an operator has switched off is nowhere, and leads nowhere', async ({ page, backend }) => {
  // The number of a home charger that nobody owns yet.
  await showToCamera(page, 'https://charge.demo/c/610604');
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Home Charging' })).toBeVisible();
  await backend.changeOperator('DE', {
    terms: [],
    global: {
      features: {
        personalCharging: { isEnabled: false },
        payments: { isBalanceEnabled: false },
        reservations: { isEnabled: false },
        qrScanner: { shouldRemoveEnterIdManually: true },
      },
    },
  });
  // An app that is never closed learns of the change when its user comes back.
  await setVisibility(page, 'hidden');
  await setVisibility(page, 'visible');
  await expect(page.getByRole('tab', { name: 'Home Charging' })).toBeHidden();
  await page.getByRole('tab', { name: /Scan/ }).click();
  // The app takes it for an unknown code, at each look.
  const looksUp = () => page.waitForResponse(/610604/);
  await looksUp();
  await looksUp();
  await expect(text(page, 'Scan QR Code')).toBeVisible();
  await expect(button(page, 'Enter ID Manually')).toHaveCount(0);

  await page.getByRole('tab', { name: 'Find Charger' }).click();
  await button(page, 'More options').click();
  await expect(button(page, 'Settings')).toBeVisible();
  await expect(button(page, /Terms of Service|Balance/)).toHaveCount(0);

  await page.goto('/redeemVoucher/WELCOME-10');
  await expect(text(page, 'Voucher WELCOME-10')).toBeVisible();
  await expect(button(page, 'Top Up')).toHaveCount(0);

  await page.goto('/public/cs/400101');
  await expect(page.getByTestId('start-session-container-start-charging-button')).toBeEnabled();
  await expect(page.getByRole('alert').filter({ hasText: /reserved|balance/i })).toHaveCount(0);

  await backend.changeSession(HOME_SESSION, { paymentStatus: 'failed', amountDue: 5 });
  await page.goto('/myBalance');
  await button(page, /Payment failed, 5,00 €/).click();
  await expect(text(page, 'Session Summary')).toBeVisible();
});

road('without a scanner and typed ids a charger’s own link still leads to it', async ({ page, backend }) => {
  await backend.changeOperator('DE', {
    global: { features: { qrScanner: { isQRScannerDisabled: true, shouldRemoveEnterIdManually: true } } },
  });
  await page.goto('/public/cs/400101');
  await expect(page.getByTestId('start-session-container-start-charging-button')).toBeEnabled();
  await expect(page.getByRole('tab', { name: /Scan|Enter/ })).toHaveCount(0);
  await page.goto('/public/cs/999999');
  await expect(text(page, /999999/)).toBeVisible();
  await expect(page.getByRole('textbox')).toHaveCount(0);
});

road('where the app sells no credit any more, a debt is paid on the operator’s own page', async ({ page, backend }) => {
  const externalBalanceTopUpUrl = `${backend.url}/bank/top-up?returnUrl=${encodeURIComponent(`${backend.url}/bank/top-up/done`)}`;
  await backend.changeOperator('DE', {
    topUp: { topUpEnabled: false, topUpExternalEnabled: true, externalBalanceTopUpUrl },
  });
  await backend.changeSession('30001', {
    paymentStatus: 'failed',
    amountDue: 50,
    paymentMethodId: null,
    paymentMethodType: null,
    paymentDetails: null,
  });
  await page.goto('/');
  await button(page, /Payment failed, 50,00 €/).click();
  await button(page, 'Top Up Balance').click();
  await page.getByRole('button', { name: 'Top Up', exact: true }).click();
  await pressOnPage(page, /^Pay/);
  await expect(text(page, /^7,60/)).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
  await page.goto('/myBalance/topUpBalance/2');
  await expect(text(page, 'There are no packages available at the moment.')).toBeVisible();
  await expect(button(page, /Confirm/)).toHaveCount(0);

  await backend.changeOperator('DE', { payments: { strategy: 'minimum_balance', doNotAllowPaymentMethod: true } });
  await backend.changeUser('anna@charge.demo', { profile: { balances: [{ amount: 0, currencyId: 1 }] } });
  await page.goto('/public/cs/400101');
  await expect(text(page, 'Your balance is too low.')).toBeVisible();
  await button(page, 'Top Up').click();
  await expect(page.getByTestId('current-balance-section')).toContainText('0,00');
});

for (const [what, paymentMethodId] of [
  ['the balance', null],
  ['a card', 201],
] as const)
  road(
    `what ${what} was to pay is paid by the balance where the operator has no payment processor`,
    async ({ page, backend }) => {
      await backend.changeOperator('DE', { payments: { paymentProcessor: null } });
      await backend.changeSession('30001', {
        paymentStatus: 'failed',
        amountDue: 20,
        paymentMethodId,
        paymentMethodType: paymentMethodId && 'card',
        paymentDetails: null,
      });
      await page.goto('/');
      await button(page, /Payment failed, 20,00 €/).click();
      await button(page, 'Try Again').click();
      await expect(button(page, 'Try Again')).toHaveCount(0);
      await page.goto('/myBalance');
      await expect(page.getByTestId('current-balance-section')).toContainText('22,60');
    },
  );

road('where the balance alone may pay, it does at another operator’s charger too', async ({ page, backend }) => {
  await backend.changeOperator('DE', { payments: { strategy: 'minimum_balance', doNotAllowPaymentMethod: true } });
  await page.goto('/scanQR/DE*CHD*E400148');
  await expect(text(page, /42,60/)).toBeVisible();
  await page.getByTestId('start-session-container-start-charging-button').click();
  await page.getByRole('checkbox').click();
  await button(page, /^Continue$/).click();
  await expectCharging(page);
});
