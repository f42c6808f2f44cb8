import { expect, road } from '../harness/road';

road('every page of the playground draws its component without an error', async ({ page }) => {
  await page.goto('/playground');
  const links = page.getByRole('button', { name: /^View / });
  await expect(links).toHaveCount(36);

  for (const name of await links.evaluateAll((found) => found.map((link) => link.getAttribute('aria-label') ?? ''))) {
    await page.getByRole('button', { name, exact: true }).click();
    await page.getByRole('button', { name: 'Back' }).first().click();
  }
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
