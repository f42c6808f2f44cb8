import type { Page } from '@playwright/test';
import { expectAccessible } from '../harness/expectAccessible';
import { exactButton, text } from '../harness/locators';
import { expect, road } from '../harness/road';
import { showToCamera } from '../harness/showToCamera';

const CARDS = '/app/profile/rfids';

const choose = async (page: Page, field: string, choice: string) => {
  await page.getByRole('combobox', { name: field }).click();
  await page.getByRole('radio', { name: choice }).click();
};
const open = async (page: Page, entry: string) => {
  await page.goto('/');
  await exactButton(page, 'More options').click();
  await page.getByText(entry).click();
};
const pull = async (page: Page) => {
  const touch = await page.context().newCDPSession(page);
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 150, y: 200 }] });
  await touch.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: 150, y: 380 }] });
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
};

road.use({
  driver: 'anna@charge.demo',
  stored: { 'operator.country': 'DE' },
  expectedErrors: /status of (404|422|500)/,
});

road('a card is suspended, another added by its number, and a third deleted', async ({ page, backend }) => {
  await open(page, 'RFID Cards');
  const keyRing = page.getByTestId('rfid-item-501');
  await expect(keyRing).toContainText(/# 04A2B9C17F6180.*Key ring.*Active.*Last Used/);
  await expectAccessible(page, 'cards');

  await keyRing.getByText('Key ring').click();
  await page.getByLabel('Tag name').fill('Lost on the train');
  await choose(page, 'Status', 'Suspended');
  await exactButton(page, 'Change').click();
  await page.getByRole('radio', { name: /3155/ }).click();
  await exactButton(page, 'Save').click();
  await expect(keyRing).toContainText(/Lost on the train.*Suspended.*3155/);

  await exactButton(page, 'Enter RFID Tag Manually').click();
  await page.getByLabel('RFID tag number').fill('04A2B9C17F6180');
  await page.getByLabel('Tag name').fill('Work');
  await exactButton(page, 'Add RFID Tag').click();
  await exactButton(page, 'Confirm').click();
  await expect(text(page, 'This card is already registered.')).toBeVisible();
  await page.getByLabel('RFID tag number').fill('04FFAA');
  await exactButton(page, 'Add RFID Tag').click();
  await expect(text(page, 'The RFID tag 04FFAA will be added')).toBeVisible();
  await exactButton(page, 'Confirm').dblclick();
  await expect(text(page, '# 04FFAA')).toBeVisible();
  expect(await backend.requests('POST', CARDS)).toHaveLength(2);

  await backend.intervene({ verb: 'DELETE', path: `${CARDS}/502`, status: 500 });
  await exactButton(page, 'Delete Spare card').click();
  await exactButton(page, 'Remove RFID Tag').click();
  await expect(page.getByRole('dialog')).toContainText('Something went wrong');
  await exactButton(page, 'Remove RFID Tag').click();
  await expect(page.getByTestId('rfid-item-502')).toHaveCount(0);
});

road('a pull reads the list again', async ({ page, backend }) => {
  await open(page, 'Autocharge');
  await expect(text(page, '# VID:0A1B2C3D4E5F')).toBeVisible();
  await expect(text(page, 'Your car is recognised at our fast chargers')).toBeVisible();
  await backend.changeUser('anna@charge.demo', { idTags: [] });
  await expect(async () => {
    await pull(page);
    await expect(text(page, 'You have no vehicle IDs')).toBeVisible({ timeout: 2000 });
  }).toPass();
});

road.describe('at a charger', () => {
  road.use({ speed: 6 });

  road('nothing is read, then somebody else’s card, then a new one', async ({ page, backend }) => {
    const waitAt = async (charger: string) => {
      await page.getByLabel('Charger ID').fill(charger);
      await exactButton(page, 'Continue').click();
    };
    await backend.changeOperator('DE', { global: { features: { qrScanner: { isQRScannerDisabled: true } } } });
    await backend.presentCard('none');
    await open(page, 'RFID Cards');
    await exactButton(page, 'Add RFID Tag').click();
    await waitAt('400101');
    await expect(text(page, /Time left: \d+ sec/)).toBeVisible();
    await backend.changeEvse('400101', { status: 'occupied' });
    await exactButton(page, 'Cancel').click();
    await expect(exactButton(page, 'Continue')).toBeVisible();
    expect(await backend.requests('POST', `${CARDS}/register`)).toHaveLength(1);
    expect(await backend.requests('DELETE', `${CARDS}/register`)).toHaveLength(1);

    await backend.presentCard('taken');
    await waitAt('400101');
    await expect(text(page, 'already registered to another account')).toBeVisible();
    await exactButton(page, 'Cancel').click();

    await backend.presentCard('new');
    await exactButton(page, 'Add RFID Tag').click();
    await waitAt('400101');
    await expect(text(page, 'RFID tag found!')).toBeVisible();
    await page.getByLabel('Tag name').fill('Glove box');
    await exactButton(page, 'Add RFID Tag').click();
    await expect(page.getByTestId(/rfid-item/).last()).toContainText(/Glove box.*Active/);
  });

  road('a card that can’t be thrown away holds nobody captive, and shows in the list', async ({ page, backend }) => {
    await showToCamera(page, 'https://charge.demo/c/400101');
    await open(page, 'RFID Cards');
    await exactButton(page, 'Add RFID Tag').click();
    await exactButton(page, 'Scan QR Code').click();
    await expect(text(page, 'RFID tag found!')).toBeVisible();
    await backend.intervene({ verb: 'DELETE', path: `${CARDS}/{id}`, status: 500 });
    await exactButton(page, 'Cancel').click();
    await exactButton(page, 'Close').click();
    await expect(page.getByTestId(/rfid-item/).last()).toContainText('New card');
  });
});

road('a vehicle is added for plug and charge; certificates are renewed and removed', async ({ page }) => {
  await open(page, 'Plug and Charge');
  await exactButton(page, 'Add PCID').click();
  await page.getByPlaceholder('Enter PCID').fill('WMIV-1');
  await expect(text(page, 'The PCID is incorrect.')).toBeVisible();
  await page.getByPlaceholder('Enter PCID').fill('WMIV1234567890ABC1');
  await page.getByLabel('PCID Name').fill('Van');
  await choose(page, 'Vehicle type', 'Company car');
  await exactButton(page, 'Save').click();
  await expect(text(page, 'This PCID is already registered.')).toBeVisible();
  await page.getByPlaceholder('Enter PCID').fill('WMIV1234567890ABC2');
  await exactButton(page, 'Save').click();
  await expect(page.getByTestId(/pcid-item/).last()).toContainText(/Van.*ABC2.*Company car/);

  await page.getByTestId('pcid-item-511').getByText('List EMAIDs').click();
  await expect(page.getByTestId('emaid-item-512')).toContainText('Active');
  await expect(page.getByTestId('emaid-item-512').getByRole('button')).toHaveCount(0);
  await exactButton(page, 'Reissue DECHDC000002').click();
  await exactButton(page, 'Confirm Reissue').click();
  await expect(page.getByTestId('emaid-item-513').getByRole('button')).toHaveCount(0);
  await exactButton(page, 'Delete DECHDC000003').click();
  await exactButton(page, 'Remove EMAID').click();
  await expect(page.getByTestId(/emaid-item/)).toHaveCount(2);
  await exactButton(page, 'Issue EMAID').click();
  await expect(page.getByTestId(/emaid-item/)).toHaveCount(3);
});
