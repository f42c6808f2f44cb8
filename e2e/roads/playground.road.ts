import { expect, road } from '../harness/road';

road.describe('every page of the playground draws its component without an error', () => {
  const walk: Parameters<typeof road>[2] = async ({ page }) => {
    await page.goto('/playground');
    const links = page.getByRole('button', { name: /^View / });
    await expect(links).toHaveCount(36);

    for (const name of await links.evaluateAll((found) => found.map((link) => link.ariaLabel ?? ''))) {
      await page.getByRole('button', { name, exact: true }).click();
      await expect(page.getByRole('heading').first()).toBeVisible();
      // Charts, sliders and halos draw once they know their size.
      await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn, 50))));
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
