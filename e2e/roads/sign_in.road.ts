import type { Page } from '@playwright/test';
import { DEMO_PASSWORD } from '../../local_backend/seeds/drivers';
import { isDemo } from '../harness/brand';
import { button, mapTab } from '../harness/locators';
import { reload } from '../harness/reload';
import { expect, road } from '../harness/road';
import { enterEmail, enterPassword } from '../harness/signIn';
import { singleSignOn } from '../harness/singleSignOn';

road.use({ stored: { 'operator.country': 'DE' } });

road.describe('with a password', () => {
  road.use({ expectedErrors: /status of 400|ERR_INTERNET_DISCONNECTED/ });

  road('nothing typed is lost to a mistake or a dead network', async ({ page, context }) => {
    await page.goto('/');
    await button(page, 'Continue with email').click();
    await expect(page.getByText('The field is required')).toBeVisible();
    await page.getByLabel('E-mail').fill('anna');
    await expect(page.getByText('Please enter a valid e-mail address')).toBeVisible();
    await page.getByLabel('E-mail').fill('anna@charge.demo');
    await page.getByLabel('E-mail').press('Enter');

    const password = page.getByLabel('Password');
    await enterPassword(page, 'wrong');
    await expect(page.getByText('These sign-in details are not right.')).toBeVisible();
    await expect(password).toHaveValue('wrong');

    await context.setOffline(true);
    await enterPassword(page);
    await expect(page.getByText('we are unable to log you in at the moment')).toBeVisible();
    await expect(password).not.toHaveValue('');

    await context.setOffline(false);
    await button(page, 'Login').click();
    await expect(mapTab(page)).toBeVisible();
  });
});

road.describe('to changed terms', () => {
  road.use({ expectedErrors: /status of 500/ });

  road('keeps the choice on news, and the way out while the terms can’t be read', async ({ page, backend }) => {
    await backend.changeUser('carla@charge.demo', { profile: { receiveNewsAndPromotions: true } });
    await enterEmail(page, 'carla@charge.demo');
    await page.getByLabel('Password').waitFor();
    await backend.intervene({ verb: 'GET', path: '/app/terms', status: 500, times: 3 });
    await enterPassword(page);
    await expect(button(page, 'Retry')).toBeVisible();
    await expect(button(page, 'Go back')).toHaveCount(0);
    await expect(button(page, 'Cancel (Logout)')).toBeVisible();

    const news = page.getByRole('checkbox', { name: 'Send me news' });
    await expect(news).toBeChecked();
    await page.getByRole('checkbox', { name: 'I accept the Terms of Use.' }).click();
    await button(page, 'Continue').click();
    await button(page, 'More options').click();
    await page.getByText('Settings').click();
    await expect(page.getByRole('switch', { name: /news/i })).toBeChecked();
  });
});

road('after leaving a sign-in that hangs, another driver can sign in', async ({ page, backend }) => {
  await enterEmail(page, 'anna@charge.demo');
  await page.getByLabel('Password').waitFor();
  const anna = await backend.hold({ verb: 'POST', path: '/app/oauth/token' });
  await enterPassword(page);
  await anna.reached();
  // The second press would hit "Skip for now".
  await button(page, 'Change email address').dblclick();
  await page.getByLabel('E-mail').fill('otto@charge.demo');
  await button(page, 'Continue with email').click();
  await enterPassword(page);
  await expect(mapTab(page)).toBeVisible();
  await anna.letGo();
  await reload(page);
  await button(page, 'More options').click();
  await expect(page.getByText(/^Otto/)).toBeVisible();
});

road('the map is there after as few rounds of requests as can be, and nothing is asked twice', async ({ page }) => {
  await enterEmail(page, 'anna@charge.demo');
  await page.getByLabel('Password').waitFor();
  await page.waitForLoadState('networkidle');

  const asked: string[] = [];
  const waiting: (() => void)[] = [];
  let isHeld = true;
  await page.route('**/api/v1/**', async (route) => {
    // The pins of another part of the map are another question.
    asked.push(`${route.request().method()} ${route.request().url()}`);
    if (isHeld) await new Promise<void>((letGo) => waiting.push(letGo));
    await route.fallback();
  });
  const answerRound = () => waiting.splice(0).forEach((letGo) => letGo());
  await enterPassword(page);

  // The token, the upgrade check, what the first screen needs, and one round for requests that came late.
  for (let round = 1; round <= 4; round += 1) {
    await expect.poll(() => waiting.length).toBeGreaterThan(0);
    await page.evaluate(() => new Promise((idle) => requestIdleCallback(idle, { timeout: 2000 })));
    answerRound();
  }
  await expect(mapTab(page)).toBeVisible();

  isHeld = false;
  answerRound();
  await page.waitForLoadState('networkidle');
  // The app asks once more whether a car charges when events can arrive: a change before that would have gone unheard.
  const twice = asked.filter((request, index) => asked.indexOf(request) !== index);
  expect(twice.filter((request) => !/session\/ongoing|personal\/charge-points/.test(request))).toEqual([]);
});

road.describe('with a login link', () => {
  road.use({ expectedErrors: /status of (400|500)/ });

  road.beforeEach(({ backend }) => backend.changeOperator('DE', { login: { loginType: 'login_link' } }));

  const askForLink = async (page: Page) => {
    await enterEmail(page, 'anna@charge.demo');
    await button(page, 'Send login link to my email').click();
    await expect(page.getByText('Check your inbox for your login link.')).toBeVisible();
  };

  road('or the code that comes with it; a wrong digit is soon mended', async ({ page, backend }) => {
    await askForLink(page);
    const code = (await backend.messages())[0]?.code ?? '';
    const last = Number(code.at(-1));
    const field = page.getByLabel('Confirmation code');
    await expect(field).toBeFocused();
    await page.keyboard.type(`${code.slice(0, -1)}${(last + 1) % 10}`);
    await expect(page.getByText('Your confirmation code is invalid or has expired.')).toBeVisible();
    await expect(field).toHaveValue(code.slice(0, -1));
    await page.keyboard.type(String(last));
    await expect(mapTab(page)).toBeVisible();
  });

  road('that is still good isn’t sent again, unless to another address', async ({ page, backend }) => {
    await askForLink(page);
    for (const [email, count] of [
      ['anna@charge.demo', 1],
      ['ben@charge.demo', 2],
    ] as const) {
      await button(page, 'Change email address').click();
      await page.getByLabel('E-mail').fill(email);
      await button(page, 'Continue with email').click();
      await button(page, 'Send login link to my email').click();
      await expect(page.getByText('Check your inbox for your login link.')).toBeVisible();
      expect((await backend.messages()).map(({ to }) => to)).toHaveLength(count);
    }
  });

  road('whose code was taken by a sign-in that then broke off, a new one comes at once', async ({ page, backend }) => {
    // The choice of a country stays below all later screens.
    await page.goto('/');
    await button(page, 'Back to country selection').click();
    await page.getByText('Germany').click();
    await page.getByLabel('E-mail').fill('anna@charge.demo');
    await button(page, 'Continue with email').click();
    await button(page, 'Send login link to my email').click();
    const enterCode = async () => {
      const code = (await backend.messages()).at(-1)?.code ?? '';
      await expect(page.getByLabel('Confirmation code')).toBeFocused();
      await page.keyboard.type(code);
    };
    await backend.intervene({ verb: 'GET', path: '/app/settings/user', status: 500 });
    await enterCode();
    await button(page, 'Resend Login Link').click();
    await expect(button(page, 'Resend Login Link')).toBeDisabled();
    await enterCode();
    await expect(mapTab(page)).toBeVisible();
  });

  road('that is asked for while a password hangs', async ({ page, backend }) => {
    await backend.changeOperator('DE', { login: { loginType: 'login_link_and_password' } });
    await enterEmail(page, 'anna@charge.demo');
    const password = await backend.hold({ verb: 'POST', path: '/app/oauth/token' });
    await page.getByLabel('Password').fill(DEMO_PASSWORD);
    await page.getByLabel('Password').press('Enter');
    await password.reached();
    await button(page, 'Send login link to my email').click();
    await expect(page.getByLabel('Confirmation code')).toBeFocused();
    await page.keyboard.type((await backend.messages())[0]?.code ?? '');
    await expect(mapTab(page)).toBeVisible();
  });

  road('that is followed, but only once', async ({ page, backend }) => {
    await askForLink(page);
    const link = (await backend.messages())[0]?.link ?? '';
    await page.goto(link);
    await expect(mapTab(page)).toBeVisible();
    await page.evaluate(() => localStorage.clear());
    await page.goto(link);
    await expect(page.getByText('we are unable to log you in at the moment')).toBeVisible();
    await button(page, 'Back to Login').click();
    await expect(page.getByText('What is your email?')).toBeVisible();
  });
});

road.describe('a login link that expires behind another app', () => {
  road.use({ startsAt: '2026-05-06T10:00:00Z' });

  road('can be sent again at once', async ({ page, backend }) => {
    await backend.changeOperator('DE', { login: { loginType: 'login_link' } });
    await page.goto('/');
    await page.clock.runFor(5000);
    await page.getByLabel('E-mail').fill('anna@charge.demo');
    await button(page, 'Continue with email').click();
    await button(page, 'Send login link to my email').click();
    await expect(button(page, 'Resend Login Link')).toBeDisabled();
    await page.clock.fastForward('16:00');
    await expect(page.getByText('Your confirmation code has expired.')).toBeVisible();
    await expect(button(page, 'Resend Login Link')).toBeEnabled();
  });
});

road.describe('with an account elsewhere', () => {
  const comeInBy = async (page: Page, openWindow: () => Promise<unknown>) => {
    const [popup] = await Promise.all([page.waitForEvent('popup'), openWindow()]);
    await popup.getByText('Continue as Anna').click();
    await expect(mapTab(page)).toBeVisible();
  };

  road('that the driver chooses', async ({ page }) => {
    road.skip(!isDemo, 'needs a Google login');
    await page.goto('/');
    await comeInBy(page, () => button(page, 'Google').click());
  });

  road('whose window is left open, the password still lets in', async ({ page }) => {
    road.skip(!isDemo, 'needs a Google login');
    await page.goto('/');
    const [popup] = await Promise.all([page.waitForEvent('popup'), button(page, 'Google').click()]);
    await page.getByLabel('E-mail').fill('anna@charge.demo');
    await button(page, 'Continue with email').click();
    await expect.poll(() => popup.isClosed()).toBe(true);
    await page.getByLabel('Password').fill(DEMO_PASSWORD);
    // The app notices only after a moment that the window was closed.
    await expect(async () => {
      if (await button(page, /^Login$/).isVisible()) await button(page, /^Login$/).click({ timeout: 5000 });
      await expect(mapTab(page)).toBeVisible({ timeout: 5000 });
    }).toPass();
  });

  road('that the operator wants', async ({ page, backend }) => {
    await backend.changeOperator('DE', singleSignOn('auth0', backend.url));
    await comeInBy(page, () => page.goto('/'));
  });
});

road.describe('with the operator’s single sign-on', () => {
  road.use({ expectedErrors: /status of 400/ });

  road('an unknown card is told of, and another try begins anew', async ({ page, backend }) => {
    await backend.changeOperator('DE', singleSignOn('tuvo', backend.url));
    const refusal = { status: 400, body: { message: 'no_valid_rfid_cards' } };
    await backend.intervene({ verb: 'POST', path: '/app/oauth/token', ...refusal });
    await page.goto('/');
    const openProvider = async () =>
      (await Promise.all([page.waitForEvent('popup'), button(page, 'Login').click()]))[0];
    const provider = await openProvider();
    // What a page says of its own address doesn't count.
    await provider.waitForLoadState();
    await provider.evaluate((url) => {
      (window.opener as Window).postMessage(JSON.stringify({ type: 'navigation', url }), '*');
    }, `${backend.url}/identity/done?code=stolen`);
    await provider.getByText('Continue as Anna').click();
    await expect(page.getByText('missing valid RFID card')).toBeVisible();
    await button(page, 'Try Again').click();
    await (await openProvider()).getByText('Continue as Anna').click();
    await expect(mapTab(page)).toBeVisible();
    expect(JSON.stringify(await backend.requests('POST', '/app/oauth/token'))).not.toContain('stolen');
  });
});
