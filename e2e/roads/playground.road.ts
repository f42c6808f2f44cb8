import { expectAccessible } from '../harness/expectAccessible';
import { expect, road } from '../harness/road';

road.describe('every page of the playground draws its component without an error, and for everyone', () => {
  const walk: Parameters<typeof road>[2] = async ({ page, colorScheme }) => {
    road.slow();
    await page.goto('/playground');
    const links = page.getByRole('button', { name: /^View / });
    await expect(links).toHaveCount(36);
    await expectAccessible(page, 'the index');

    for (const name of await links.evaluateAll((found) => found.map((link) => link.ariaLabel ?? ''))) {
      await page.getByRole('button', { name, exact: true }).click();
      await expect(page.getByRole('heading').first()).toBeVisible();
      // Charts, sliders and halos draw once they know their size.
      await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn, 50))));
      // Neither colours nor direction change anything that is checked.
      if (colorScheme !== 'dark') await expectAccessible(page, name);
      await page.getByRole('button', { name: 'Back' }).first().click();
    }
  };

  road('in light colours', walk);

  road.describe(() => {
    road.use({ colorScheme: 'dark', stored: { 'user.locale': 'ar' } });
    road('in dark colours, from right to left', walk);
  });
});

road('a page copies its source', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.goto('/playground');
  await page.getByPlaceholder('Filter by name').fill('Sep');
  await page.getByRole('button', { name: 'View Separator' }).click();
  await page.getByRole('button', { name: 'Copy' }).click();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(
    `import { Separator } from '@/design_system';\n\n<Separator />`,
  );
});

road('the drawer follows the last call, and the browser’s back button leads to the index', async ({ page }) => {
  await page.goto('/playground');
  await page.getByRole('button', { name: 'View BottomDrawer' }).click();
  const close = page.getByRole('button', { name: 'Close the drawer' });
  await expect(async () => {
    await page.getByRole('button', { name: 'Open the drawer' }).click();
    await close.click({ trial: true, timeout: 2000 });
  }).toPass();

  // A script presses here, as no hand is sure to be quick enough.
  for (const pause of [0, 60]) {
    await page.evaluate(async (milliseconds) => {
      const press = (text: string) =>
        [...document.querySelectorAll('button')].find((one) => one.textContent === text)?.click();
      press('Close the drawer');
      if (milliseconds > 0) await new Promise((over) => setTimeout(over, milliseconds));
      press('Open the drawer');
    }, pause);
    await close.click({ trial: true });
  }
  await close.click();
  await expect(close).toBeHidden();

  await page.goBack();
  await expect(page.getByPlaceholder('Filter by name')).toBeVisible();
});
