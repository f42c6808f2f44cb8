import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { exactButton } from '../harness/locators';
import { expect, road } from '../harness/road';
import { enterEmail, enterPassword } from '../harness/signIn';
import { DEMO_PASSWORD } from '../../local_backend/seeds/drivers';

const openFromMenu = async (page: Page, entry: string) => {
  await exactButton(page, 'More options').click();
  await page.getByText(entry).click();
};

road.use({ driver: 'anna@charge.demo', stored: { 'operator.country': 'DE' } });

road('settings: the theme stays, news are asked for, and ten presses make an installer', async ({ page, backend }) => {
  await page.goto('/settings');
  await page.getByRole('combobox', { name: 'Theme' }).click();
  await page.getByRole('radio', { name: 'Dark' }).click();
  await expect.poll(() => page.evaluate(() => localStorage.getItem('app:user.theme'))).toBe('"DARK"');

  await page.getByRole('switch', { name: /news/i }).click();
  await expect
    .poll(async () => (await backend.requests('PATCH', '/app/profile')).map(({ body }) => body))
    .toEqual([{ receiveNewsAndPromotions: true }]);

  await page.getByText(/^[\d.]+ \([\d.]+\)$/).click({ clickCount: 10 });
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm' }).click();
  await page.goto('/settings');
  await expect(page.getByRole('combobox', { name: 'Theme' })).toContainText('Dark');
  await expect(page.getByRole('switch', { name: 'Installer Mode' })).toBeChecked();
});

road.describe('who signed in with a password', () => {
  road.use({ driver: undefined, expectedErrors: /status of (422|500)/ });

  road('changes it, and signs in with the new one', async ({ page, backend }) => {
    await enterEmail(page, 'anna@charge.demo');
    await enterPassword(page);
    await openFromMenu(page, 'Anna Bergmann');
    await exactButton(page, 'Change Password').click();
    await page.getByLabel('Old password').fill('not-mine');
    await page.getByLabel('New password').fill('Another-2027');
    await page.getByLabel('Please repeat').fill('Another-2028');
    await exactButton(page, 'Change').click();
    await expect(page.getByText('Your passwords do not match')).toBeVisible();
    await page.getByLabel('Please repeat').fill('Another-2027');
    await exactButton(page, 'Change').click();
    await expect(page.getByText('This is not your present password.').last()).toBeVisible();
    await page.getByLabel('Old password').fill(DEMO_PASSWORD);
    await backend.intervene({ verb: 'GET', path: '/app/profile', status: 500, times: 3 });
    await exactButton(page, 'Change').click();
    await expect(page.getByText('The password is successfully updated')).toBeVisible();

    // The profile can't be read again, but what was saved stays on screen.
    await expect.poll(() => backend.waitingInterventions()).toEqual([]);
    await exactButton(page, 'Logout').click();
    await expect(page.getByText('What is your email?')).toBeVisible();
    await enterEmail(page, 'anna@charge.demo');
    await enterPassword(page, 'Another-2027');
    await expect(page.getByRole('tab', { name: 'Find Charger' })).toBeVisible();
  });
});

road.describe('a driver who leaves', () => {
  road.use({ startsAt: '2026-05-06T10:00:00Z', expectedErrors: /status of (404|422)/ });

  road('takes their data along, and removes the account', async ({ page, backend }) => {
    const downloads: string[] = [];
    page.on('download', (download) => downloads.push(download.suggestedFilename()));
    await page.goto('/');
    await openFromMenu(page, 'Anna Bergmann');
    await expect(page.getByTestId('profile-contact-details-country-value')).toHaveText('Germany');

    const body = { url: `${backend.url}/files/gone.yaml` };
    await backend.intervene({ verb: 'GET', path: '/app/export/create', status: 200, body });
    await exactButton(page, 'Export All Private Data').click();
    await expect(page.getByText('The file could not be downloaded.')).toBeVisible();
    const [file] = await Promise.all([
      page.waitForEvent('download'),
      exactButton(page, 'Export All Private Data').click(),
    ]);
    expect(readFileSync(await file.path(), 'utf8')).toContain('anna@charge.demo');
    expect(downloads).toEqual(['profile_06.05.2026.yaml']);

    await backend.intervene({
      verb: 'DELETE',
      path: '/app/profile',
      status: 422,
      body: { message: 'You still charge.' },
    });
    for (const outcome of ['You still charge.', 'What is your email?']) {
      await exactButton(page, 'Remove account').click();
      await exactButton(page, 'Yes, delete my account').click();
      await expect(page.getByText(outcome)).toBeVisible();
    }
    expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/anna|auth\.token/i);
  });
});

road.describe('help', () => {
  road.use({ expectedErrors: /status of 500/ });

  road('the operator’s contacts and answers stay when they can’t be read again', async ({ page, backend }) => {
    await page.goto('/help');
    const phone = page.getByTestId('help-desk-container-phone');
    await expect(phone).toHaveText('+49 30 23125 199');
    await backend.intervene({ verb: 'GET', path: '/app/content', status: 500 });
    await page.getByRole('tab', { name: 'Find Charger' }).click();
    const refusal = page.waitForResponse(/app\/content/);
    await page.getByRole('tab', { name: 'Help' }).click();
    await refusal;
    await exactButton(page, 'How do I start charging?').click();
    await expect(page.frameLocator('iframe').locator('body')).toContainText(/scan/i);
    await expect(phone).toBeVisible();
  });
});

road.describe('tax reimbursement', () => {
  road.use({ expectedErrors: /status of 422/ });

  road('a report is kept, and refused bank details stay as typed', async ({ page }) => {
    await page.goto('/');
    await openFromMenu(page, 'Due For Reimbursement');
    await exactButton(page, 'View Reports').click();
    const [file] = await Promise.all([page.waitForEvent('download'), exactButton(page, 'PDF Quarter 2 2026').click()]);
    expect(file.suggestedFilename()).toBe('reimbursement-2026-q2.pdf');
    await page.keyboard.press('Escape');

    await exactButton(page, 'Edit Bank Details').click();
    await expect(exactButton(page, 'Save Changes')).toBeDisabled();
    await page.getByLabel('Bank Name').fill('Harbour Bank');
    await page.getByLabel('IBAN').fill('');
    await exactButton(page, 'Save Changes').click();
    await expect(page.getByText('This field is invalid.')).toBeVisible();
    await page.getByLabel('IBAN').fill('DE02500105170137075030');
    await expect(page.getByText('This field is invalid.')).toBeHidden();
    await exactButton(page, 'Save Changes').click();
    await expect(page.getByText('Harbour Bank')).toBeVisible();
  });
});
