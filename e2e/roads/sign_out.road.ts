import type { Page } from '@playwright/test';
import { button, mapTab } from '../harness/locators';
import { reload } from '../harness/reload';
import { expect, road } from '../harness/road';
import { enterEmail, enterPassword } from '../harness/signIn';

const openMenu = (page: Page) => page.getByRole('button', { name: 'More options' }).click();

/** The keys of all that the app stores, without the device's own id, which always stays. */
const keptKeys = (page: Page) =>
  page.evaluate(() =>
    Object.keys(localStorage)
      .filter((key) => key.startsWith('app:'))
      .sort(),
  );
const OF_THE_DEVICE = /^app:(user\.locale|push_notifications\.permission_status|operator\.|operatorSetup\.)/;

road.use({ stored: { 'operator.country': 'DE' } });

road.describe('a driver whose terms have changed', () => {
  road.use({ driver: 'carla@charge.demo', expectedErrors: /INTERNET_DISCONNECTED/ });

  road('agrees to them, and is not asked again', async ({ page, backend }) => {
    await page.goto('/');
    await button(page, 'Continue').click();
    await expect(page.getByText('The field is required')).toBeVisible();
    await page.getByRole('checkbox', { name: 'I accept the Terms of Use.' }).click();
    await button(page, 'Continue').click();
    await expect(mapTab(page)).toBeVisible();
    await expect.poll(() => backend.requests('POST', '/app/terms/consent')).toHaveLength(1);
    await reload(page);
    await expect(mapTab(page)).toBeVisible();
  });

  road('or leaves, and the next one finds nothing of them', async ({ page, context, backend }) => {
    await backend.changeOperator('DE', { global: { auth: { isLogoutScreenEnabled: true } } });
    await page.goto('/page/redeem_voucher/SUMMER-25');
    const leave = button(page, 'Cancel (Logout)');
    await leave.waitFor();
    await page.frameLocator('iframe').getByText('Section 4').waitFor();
    await context.setOffline(true);
    await leave.click();
    await expect(page.getByText('We could not log you out right now.')).toBeVisible();
    await context.setOffline(false);
    await leave.click();
    await button(page, 'Login or Sign-up').click();
    await expect(page.getByText('What is your email?')).toBeVisible();
    expect((await keptKeys(page)).filter((key) => !OF_THE_DEVICE.test(key))).toEqual([]);

    await page.getByLabel('E-mail').fill('anna@charge.demo');
    await button(page, 'Continue with email').click();
    await enterPassword(page);
    await openMenu(page);
    await expect(page.getByText('Anna Bergmann')).toBeVisible();
    await expect(page.getByText(/Carla/)).toHaveCount(0);
    expect(await backend.requests('POST', '/app/profile/redeem_voucher')).toEqual([]);
  });
});

road.describe('a driver whose session has ended', () => {
  road.use({ driver: 'anna@charge.demo', startsAt: '2026-05-06T10:00:00Z', expectedErrors: /status of 401/ });

  road('is told so, and nothing of them is left', async ({ page, backend }) => {
    await page.goto('/');
    await expect(mapTab(page)).toBeVisible();
    await backend.expireTokens();
    await backend.intervene({ verb: 'POST', path: '/app/oauth/token', status: 401, times: 5 });
    await openMenu(page);
    await expect(async () => {
      // For a while the client tries to get a new token.
      await page.clock.runFor(10_000);
      await expect(page.getByText('Your session has expired')).toBeVisible({ timeout: 500 });
    }).toPass();
    expect((await keptKeys(page)).filter((key) => !OF_THE_DEVICE.test(key))).toEqual([]);
    await enterEmail(page, 'anna@charge.demo');
    await enterPassword(page);
    await expect(mapTab(page)).toBeVisible();
  });
});

road.describe('a driver with two tabs', () => {
  road.use({ driver: 'anna@charge.demo', expectedErrors: /status of 401/ });

  road('stays signed in in both, until they sign out in one', async ({ page, context, backend }) => {
    const other = await context.newPage();
    const news = (tab: Page) => tab.getByRole('switch', { name: /news/i });
    for (const tab of [page, other]) {
      await tab.goto('/settings');
      await news(tab).waitFor();
    }
    await backend.forgetRequests();
    await backend.expireTokens();
    const granted = async (verb: string, path: string) =>
      (await backend.requests(verb, path)).filter(({ status }) => status === 200);
    for (const [index, tab] of [page, other].entries()) {
      await news(tab).click();
      await expect.poll(() => granted('PATCH', '/app/profile')).toHaveLength(index + 1);
    }
    expect(await granted('POST', '/app/oauth/token')).toHaveLength(1);

    await page.goto('/page/user_profile');
    await button(page, 'Logout').click();
    const signIn = other.getByText('What is your email?');
    await expect(signIn).toBeVisible();

    // A sign-in counts in both tabs. The link that waited in the other tab then opens, even with a "/" too many.
    await other.goto(`${backend.url}//public/invite/1-A7F3`);
    await signIn.waitFor();
    await enterEmail(page, 'anna@charge.demo');
    await enterPassword(page);
    await expect(other.getByText('You have accepted to join')).toBeVisible();
  });
});
