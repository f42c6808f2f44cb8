import type { Page } from '@playwright/test';
import { DEMO_PASSWORD } from '../../local_backend/seeds/drivers';
import { exactButton, heading, text } from '../harness/locators';
import { expect, road } from '../harness/road';
import { setVisibility } from '../harness/setVisibility';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const menu = (page: Page) => page.getByRole('dialog', { name: 'More options' });
/** Presses twice, as a driver in a hurry does. */
const openMenu = (page: Page) => page.getByRole('button', { name: 'More options' }).dblclick();
const back = (page: Page) => page.getByRole('button', { name: 'Back' }).click();

road.describe('a signed-in driver', () => {
  road.use({ driver: 'anna@charge.demo' });

  road('finds every section in the menu, and the menu again behind it', async ({ page }) => {
    await page.goto('/');
    await openMenu(page);
    for (const [entry, title] of [
      ['Anna Bergmann', 'My Profile'],
      ['Pay via:', 'Payment Methods'],
      ['42,60 €', 'Balance'],
      ['Due For Reimbursement', 'Due For Reimbursement'],
      ['Commuter', 'Commuter'],
      ['Charging History', 'Charging History'],
      ['Favorites', 'Favorites'],
      ['Redeem Voucher', 'Redeem Voucher'],
      ['RFID Cards', 'RFID Cards'],
      ['Autocharge', 'Autocharge'],
      ['Plug and Charge', 'Plug and Charge'],
      ['Settings', 'Settings'],
      ['Terms of Service', 'Terms of Service'],
    ] as const) {
      await menu(page).getByText(entry).click();
      await expect(heading(page, title), entry).toBeVisible();
      await back(page);
      await expect(menu(page)).toBeVisible();
    }
    await page.keyboard.press('Escape');
    await expect(menu(page)).toHaveCount(0);
  });

  road('goes through the tabs, and back by the browser’s own button', async ({ page }) => {
    await page.goto('/');
    await expect(tab(page, 'Find Charger')).toHaveAttribute('aria-selected', 'true');
    for (const name of ['Home Charging', 'Scan QR Code', 'Help']) {
      await tab(page, name).click();
      await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
    }
    await page.goBack();
    await expect(tab(page, 'Find Charger')).toHaveAttribute('aria-selected', 'true');

    // At this width only a bold label breaks.
    await page.setViewportSize({ width: 332, height: 844 });
    const heightWith = async (name: string) => {
      await tab(page, name).click();
      await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
      return (await tab(page, 'Help').boundingBox())?.height;
    };
    expect(await heightWith('Home Charging')).toBe(await heightWith('Help'));
  });

  road('closes the menu by the browser’s own button, and is still in the app', async ({ page }) => {
    await page.goto('/');
    const entries = () => page.evaluate(() => history.length);
    const before = await entries();
    await openMenu(page);
    await expect.poll(entries).toBe(before + 1);
    await page.goBack();
    await expect(menu(page)).toHaveCount(0);
    await expect(tab(page, 'Find Charger')).toBeVisible();
  });

  road('comes back to the map from a charger whose number was entered', async ({ page }) => {
    await page.goto('/');
    await tab(page, 'Scan QR Code').click();
    await page.getByRole('textbox').fill('400101');
    await page.getByRole('button', { name: 'Enter', exact: true }).click();
    await expect(heading(page, 'Start Session')).toBeVisible();
    await page.goBack();
    await expect(tab(page, 'Find Charger')).toHaveAttribute('aria-selected', 'true');
    await expect(heading(page, 'Start Session')).toHaveCount(0);
  });

  road('is led on by links, and the address forgets them', async ({ page, backend }) => {
    for (const [link, title] of [
      ['page/user_profile', 'My Profile'],
      ['page/payment_methods', 'Payment Methods'],
      ['page/top_up_packages/12/34', 'Top Up Balance'],
      ['page/charging_session_summary/30001', 'Session Summary'],
      ['page/settings', 'Settings'],
      ['public/invite/1-A7F3', 'Invitation'],
    ] as const) {
      await page.goto(`/${link}`);
      await expect(heading(page, title), link).toBeVisible();
      await expect(page).toHaveURL('/');
    }
    // The screen of a voucher redeems it and closes at once.
    await page.goto('/page/redeem_voucher/SUMMER-25');
    await expect.poll(async () => JSON.stringify(await backend.requests())).toContain('SUMMER-25');
    await page.goto('/public/cs/400101');
    await expect(heading(page, 'Start Session')).toBeVisible();
    // Who goes on pressing where "Back" was gets the menu that has come there.
    const { x = 0, y = 0 } = (await page.getByRole('button', { name: 'Back' }).boundingBox()) ?? {};
    await expect(async () => {
      await page.mouse.click(x + 10, y + 10);
      await expect(menu(page)).toBeVisible({ timeout: 300 });
    }).toPass({ intervals: [0], timeout: 20_000 });
    // For a user who is signed in, a login link does nothing.
    await page.goto('/page/login-link/abc');
    await expect(tab(page, 'Find Charger')).toHaveAttribute('aria-selected', 'true');
  });

  road('has the tabs and sections that the operator switches on', async ({ page, backend }) => {
    await backend.changeOperator('DE', {
      global: {
        features: {
          personalCharging: { isEnabled: false },
          qrScanner: { isQRScannerDisabled: true },
          vouchers: { isEnabled: false },
          rfids: { isHideCardsEnabled: true },
          payments: { isBalanceEnabled: false },
        },
      },
    });
    await page.goto('/');
    await expect(page.getByRole('tab')).toHaveText([/Find Charger/, /Enter ID/, /Help/]);
    await openMenu(page);
    await expect(menu(page).getByText('Autocharge')).toBeVisible();
    for (const gone of ['Balance', 'Redeem Voucher', 'RFID Cards']) {
      await expect(menu(page).getByText(gone, { exact: true })).toHaveCount(0);
    }
  });
});

road.describe('a driver without a network', () => {
  road.use({
    driver: 'anna@charge.demo',
    startsAt: '2026-05-04T10:00:00Z',
    expectedErrors: /ERR_INTERNET_DISCONNECTED/,
  });

  road('is told after 15 seconds, and no longer than it lasts', async ({ page, context }) => {
    await page.goto('/page/terms');
    await expect(page.getByText('Privacy Notice')).toBeVisible();
    const warning = page.getByText('Connection error').filter({ visible: true });
    await page.clock.pauseAt('2026-05-04T10:05:00Z');
    await context.setOffline(true);
    await page.waitForFunction(() => !navigator.onLine);
    await page.clock.fastForward(14_000);
    await expect(warning).toHaveCount(0);
    await page.clock.fastForward(2000);
    await page.clock.resume();
    await expect(warning).toBeVisible();
    await context.setOffline(false);
    await expect(warning).toHaveCount(0);
  });
});

road.describe('a version that is too old', () => {
  road.use({ driver: 'anna@charge.demo', expectedErrors: /426 \(Upgrade Required\)/ });

  road('shows nothing but the way to the new one, which a browser loads', async ({ page, backend }) => {
    await backend.intervene({
      verb: 'POST',
      path: '/app/upgrade-check',
      status: 426,
      body: { storeLinks: { android: 'https://store.example/a', ios: 'https://store.example/i' } },
    });
    await page.goto('/page/settings');
    await expect(heading(page, 'App version no longer supported')).toBeVisible();
    await expect(page.getByRole('tab')).toHaveCount(0);
    await page.getByRole('button', { name: 'Update' }).click();
    await expect(heading(page, 'Settings')).toBeVisible();
  });
});

road.describe('a driver whose terms have changed', () => {
  road.use({ driver: 'carla@charge.demo' });

  road('answers them before anything else', async ({ page }) => {
    await page.goto('/page/settings');
    await expect(heading(page, 'Terms of Service')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Back' })).toHaveCount(0);
  });

  road('stops their car and reads its summary first, and answers them then', async ({ page, backend }) => {
    await backend.changeSession('30901', { paymentStatus: 'paid', amountDue: 0 });
    await backend.changeUser('carla@charge.demo', {
      profile: { balances: [{ amount: 50, currencyId: 1 }], email_verified_at: '2026-01-01T00:00:00Z' },
    });
    await backend.setSpeed(10);
    await backend.startSession('carla@charge.demo', { evseId: 20_001 });
    await page.goto('/');
    await exactButton(page, 'Stop Charging').click();
    await expect(text(page, 'Session Summary')).toBeVisible();
    await setVisibility(page, 'hidden');
    await setVisibility(page, 'visible');
    await expect(text(page, 'Session Summary')).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(heading(page, 'Terms of Service')).toBeVisible();
  });
});

road.describe('a new driver', () => {
  road.use({ driver: 'ben@charge.demo' });

  road('is asked for what is missing, and may close that', async ({ page }) => {
    await page.goto('/');
    await expect(heading(page, 'Payment Methods')).toBeVisible();
    await page.getByRole('button', { name: 'Close' }).click();
    await expect(tab(page, 'Find Charger')).toBeVisible();
  });
});

road.describe('who is signed out', () => {
  road('opens a charger’s link, signs in and is led on to the charger', async ({ page }) => {
    await page.goto('/public/cs/400101');
    await page.getByText('Germany').click();
    await page.getByLabel('E-mail').fill('anna@charge.demo');
    await page.getByText('Continue with email').click();
    await page.getByLabel('Password').fill(DEMO_PASSWORD);
    await page.getByRole('button', { name: 'Login' }).click();
    await expect(heading(page, 'Start Session')).toBeVisible();
  });

  road('sets a new password by a link, and comes back to the start', async ({ page }) => {
    await page.goto('/public/password/reset/abc123');
    await expect(heading(page, 'Reset Password')).toBeVisible();
    await expect(page).toHaveURL('/');
    await page.goto('/page/settings');
    await expect(page.getByText('Where do you charge most often?')).toBeVisible();
  });

  road('looks around as a guest, and finds back to the sign-in', async ({ page, backend }) => {
    await backend.changeOperator('DE', {
      global: { features: { terms: { isTOUEnabledForUnregisteredUsers: false } } },
    });
    await page.goto('/');
    await page.getByText('Germany').click();
    await page.getByText('Skip for now').click();
    await openMenu(page);
    await menu(page).getByText('Settings').click();
    await expect(heading(page, 'Settings')).toBeVisible();
    await back(page);
    await menu(page).getByText('Login or Sign-up').click();
    await expect(page.getByText('What is your email?')).toBeVisible();
  });
});
