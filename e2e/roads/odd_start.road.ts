import { expect, road } from '../harness/road';

road.use({ driver: 'anna@charge.demo', expectedErrors: /426|ERR_FAILED/ });

road(
  'an answer that is none, and a refusal meant for old versions, fail with their codes',
  async ({ page, backend }) => {
    await backend.intervene({ verb: 'GET', path: '/app/settings/localization', status: 200, body: [] });
    await backend.intervene({ verb: 'GET', path: '/app/content', status: 426, times: 2 });
    await page.goto('/');
    for (const code of [/103/, /111/]) {
      await expect(page.getByText(code)).toBeVisible();
      await page.getByRole('button', { name: 'Retry' }).click();
    }
    await expect(page.getByRole('tab', { name: 'Find Charger' })).toBeVisible();
  },
);

for (const [what, lost] of [
  ['shared code', /\/__common-/],
  ['the screens’ code', /\/prepareNavigation-/],
] as const) {
  road(`${what} that didn’t come is asked for again`, async ({ page }) => {
    await page.route(lost, (route) => route.abort());
    await page.goto('/');
    await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
    await page.unroute(lost);
    await page.getByRole('button', { name: 'Retry' }).click();
    await expect(page.getByRole('tab', { name: 'Find Charger' })).toBeVisible();
  });
}
