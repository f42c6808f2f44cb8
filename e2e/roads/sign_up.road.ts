import type { Page } from '@playwright/test';
import { DEMO_PASSWORD } from '../../local_backend/seeds/drivers';
import { expectAccessible } from '../harness/expectAccessible';
import { button, heading, mapTab } from '../harness/locators';
import { reload } from '../harness/reload';
import { expect, road } from '../harness/road';
import { enterEmail, enterPassword } from '../harness/signIn';

road.use({ stored: { 'operator.country': 'DE' }, expectedErrors: /ERR_EMPTY_RESPONSE/ });

road('a new driver sets a password, agrees to the terms and completes the profile', async ({ page, backend }) => {
  await enterEmail(page, 'emil@charge.demo');
  const password = page.getByLabel('Password');
  await password.fill('abc');
  await expect(
    page.getByText('Password must include at least 8 characters, UPPER & lower case letters and at least 1 digit.'),
  ).toBeVisible();
  await expectAccessible(page, 'the sign-up');
  await password.fill(DEMO_PASSWORD);
  await button(page, 'Sign up').click();

  // After closing the terms, the user finds the form as they left it.
  await heading(page, 'Terms of Service').waitFor();
  await button(page, 'Close').click();
  await expect(password).toHaveValue(DEMO_PASSWORD);
  await button(page, 'Sign up').click();

  await button(page, 'Continue').click();
  await expect(page.getByText('The field is required')).toBeVisible();
  await expectAccessible(page, 'the terms');
  await page.getByRole('checkbox', { name: 'I accept the Terms of Use.' }).click();
  // If the request were sent again, the address would already be taken.
  await backend.intervene({ verb: 'POST', path: '/app/profile/register', loseAnswer: true });
  await button(page, 'Continue').click();

  await heading(page, 'Contact Details').waitFor();
  const [registration] = await backend.requests('POST', '/app/profile/register');
  expect(registration?.body).toMatchObject({ email: 'emil@charge.demo', terms: { 11: true, 12: true, 31: false } });

  await page.getByLabel('First Name*').fill('Emil');
  await button(page, 'Save Changes').click();
  await expect(page.getByLabel('Last Name*')).toBeFocused();
  await expect(page.getByLabel('Last Name*')).toHaveAccessibleDescription('The field is required');
  await expectAccessible(page, 'the contact details');
  await page.getByLabel('Last Name*').fill('Berger');

  await page.getByRole('combobox', { name: 'Code' }).click();
  await expect(page.getByRole('radio', { checked: true })).toBeInViewport();
  const search = page.getByPlaceholder('Search');
  await search.click();
  await search.fill('norw');
  await search.press('Enter');
  await expect(search).toBeFocused();
  await expectAccessible(page, 'the list of codes');
  await page.getByRole('radio', { name: '+47' }).click();
  await page.getByLabel('Phone').fill('+43 664 1234567');
  await button(page, 'Save Changes').click();
  await heading(page, 'Payment Methods').waitFor();
  const [change] = await backend.requests('PATCH', '/app/profile');
  expect(change?.body).toMatchObject({ firstName: 'Emil', lastName: 'Berger', phone: '+436641234567' });
});

road.describe('an address that has an account by now', () => {
  road.use({ expectedErrors: /status of (500|422)/ });

  road('is refused in the backend’s words', async ({ page, backend }) => {
    await backend.intervene({ verb: 'POST', path: '/app/profile/exists', status: 500 });
    await backend.changeOperator('DE', { terms: [] });
    await enterEmail(page, 'anna@charge.demo');
    await page.getByLabel('Password').fill(DEMO_PASSWORD);
    await button(page, 'Sign up').click();
    await expect(page.getByText('This e-mail address already has an account.')).toBeVisible();
    await expect(page.getByLabel('Password')).toHaveValue(DEMO_PASSWORD);
  });
});

road.describe('a sign-up that is refused after the terms', () => {
  road.use({ expectedErrors: /status of 422/ });

  road('says so, also after a double press', async ({ page, backend }) => {
    const refusal = { status: 422, body: { message: 'Not today.' } };
    await backend.intervene({ verb: 'POST', path: '/app/profile/register', ...refusal });
    await enterEmail(page, 'emil@charge.demo');
    await page.getByLabel('Password').fill(DEMO_PASSWORD);
    await button(page, 'Sign up').click();
    await page.getByRole('checkbox', { name: 'I accept the Terms of Use.' }).click();
    await button(page, 'Continue').evaluate(async (proceed: HTMLElement) => {
      proceed.click();
      await new Promise((next) => setTimeout(next));
      proceed.click();
    });
    await expect(page.getByText('Not today.')).toBeVisible();
    await expect(page.getByLabel('Password')).toHaveValue(DEMO_PASSWORD);
  });
});

road('a guest agrees to the terms once on each device', async ({ page }) => {
  await page.goto('/');
  await button(page, 'Skip for now').click();
  await button(page, 'Back to Login').click();
  await button(page, 'Skip for now').click();
  await button(page, 'Continue').click();
  await expect(page.getByText('The field is required').first()).toBeVisible();
  for (const box of await page.getByRole('checkbox').all()) await box.click();
  await button(page, 'Continue').click();
  await expect(mapTab(page)).toBeVisible();

  await reload(page);
  await button(page, 'Skip for now').click();
  await expect(mapTab(page)).toBeVisible();
});

road.describe('a profile that lacks something', () => {
  road.use({ expectedErrors: /status of 422/ });

  road('is completed after the sign-in; a refused field says why', async ({ page, backend }) => {
    await backend.changeOperator('DE', { profileFields: { fields: { city: 'required' } } });
    await enterEmail(page, 'ben@charge.demo');
    await enterPassword(page);
    await heading(page, 'Contact Details').waitFor();
    const errors = { city: ['There is no such city.'] };
    await backend.intervene({ verb: 'PATCH', path: '/app/profile', status: 422, body: { errors } });
    await page.getByLabel('City*').fill('Berlon');
    await button(page, 'Save Changes').click();
    await expect(page.getByText('There is no such city.')).toBeVisible();
    await expect(button(page, 'Save Changes')).toBeDisabled();
    await page.getByLabel('City*').fill('Berlin');
    await button(page, 'Save Changes').click();
    await expect(heading(page, 'Payment Methods')).toBeVisible();
  });
});

road.describe('a new driver with an invitation', () => {
  road.use({ driver: 'ben@charge.demo' });

  road('finds it behind what they are asked for first', async ({ page }) => {
    await page.goto('/public/invite/1-A7F3');
    await heading(page, 'Payment Methods').waitFor();
    await button(page, 'Close').click();
    await expect(page.getByText('You have accepted to join the corporate account of Spree Logistics')).toBeVisible();
  });
});

road('a guest’s invitation waits for a sign-in', async ({ page, backend }) => {
  await backend.changeOperator('DE', { terms: [] });
  await page.goto('/public/invite/1-A7F3');
  await button(page, 'Skip for now').click();
  await expect(mapTab(page)).toBeVisible();
  expect(await backend.requests('POST', '/app/profile/accept_invite')).toEqual([]);

  await button(page, 'More options').click();
  await button(page, 'Login or Sign-up').click();
  await page.getByLabel('E-mail').fill('anna@charge.demo');
  await button(page, 'Continue with email').click();
  await enterPassword(page);
  await expect(page.getByText('You have accepted to join')).toBeVisible();
});

road.describe('a guest whose link has expired', () => {
  road.use({ stored: { 'operator.country': 'DE', terms_accepted: true }, expectedErrors: /status of 404/ });

  road('isn’t told that their address is confirmed', async ({ page, backend }) => {
    await page.goto(`/verifyEmail/${encodeURIComponent(`${backend.url}/public/profile/verify/email/2-0`)}`);
    await button(page, 'Skip for now').click();
    await expect(page.getByText('We could not verify your email address.')).toBeVisible();
    await expect(page.getByText('E-mail Verified!')).toBeHidden();
  });
});

road.describe('a way in that breaks off', () => {
  road.use({ expectedErrors: /status of 500|ERR_INTERNET_DISCONNECTED/ });
  const failure = (page: Page) => page.getByText('we are unable to log you in');

  road('after the account was made goes on at the next press', async ({ page, backend }) => {
    await backend.changeOperator('DE', { terms: [] });
    await enterEmail(page, 'emil@charge.demo');
    await page.getByLabel('Password').fill(DEMO_PASSWORD);
    await backend.intervene({ verb: 'GET', path: '/app/settings/user', status: 500 });
    await button(page, 'Sign up').click();
    await expect(failure(page)).toBeVisible();
    // A user who gives up here must not stay signed in to the new account without knowing.
    const stored = () => page.evaluate(() => JSON.stringify(localStorage));
    expect(await stored()).not.toContain('refreshToken');
    await button(page, 'Sign up').click();
    await heading(page, 'Contact Details').waitFor();
    expect(await stored()).toContain('refreshToken');
    expect(await backend.requests('POST', '/app/profile/register')).toHaveLength(1);
  });

  road('after the token was granted leaves nobody signed in', async ({ page, context, backend }) => {
    await enterEmail(page, 'anna@charge.demo');
    await backend.intervene({ verb: 'GET', path: '/app/settings/user', status: 500 });
    await enterPassword(page);
    await expect(failure(page)).toBeVisible();
    await expectAccessible(page, 'the sign-in');

    await reload(page);
    await page.getByLabel('E-mail').fill('anna@charge.demo');
    await context.setOffline(true);
    await button(page, 'Continue with email').click();
    await expect(page.getByText('Unknown error, try again later!')).toBeVisible();
    await expectAccessible(page, 'the first screen');
  });
});

road.describe('a forgotten password', () => {
  road.use({ expectedErrors: /status of 422|ERR_INTERNET_DISCONNECTED/ });

  road('becomes a new one by a link', async ({ page, context, backend }) => {
    await enterEmail(page, 'anna@charge.demo');
    await expect(button(page, 'Forgot password?')).toBeVisible();
    await context.setOffline(true);
    await button(page, 'Forgot password?').click();
    await expect(page.getByText('Unknown error, try again later!')).toBeVisible();
    await context.setOffline(false);
    await button(page, 'Forgot password?').click();
    await expect(page.getByText('Recovery e-mail sent')).toBeVisible();
    const [message] = await backend.messages();

    const choosePassword = async (repeated: string) => {
      await page.getByRole('textbox', { name: 'E-mail' }).fill('anna@charge.demo');
      await page.getByLabel('New password').fill('Other-2026');
      await page.getByLabel('Please repeat').fill(repeated);
      await button(page, 'Reset Password').click();
    };
    await page.goto('/public/password/reset/abc');
    await button(page, 'Back').click();
    await expect(button(page, 'Continue with email')).toBeVisible();
    await page.goto('/public/password/reset/abc');
    await choosePassword('Other-2027');
    await expect(page.getByText('Your passwords do not match')).toBeVisible();
    await expectAccessible(page, 'the new password');
    await choosePassword('Other-2026');
    await expect(page.getByText('Unable to reset password.')).toBeVisible();

    await page.goto(message?.link ?? '');
    await choosePassword('Other-2026');
    await expect(page.getByText('The password is successfully updated')).toBeVisible();
    await expect(mapTab(page)).toBeVisible();
  });
});
