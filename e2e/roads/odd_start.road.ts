import { expect, road } from '../harness/road';

road.use({
  driver: 'anna@charge.demo',
  expectedErrors: /426|404|ERR_FAILED|ERR_INTERNET_DISCONNECTED|Unexpected token|NotLoadedError/,
});

road(
  'an answer that is none, and a refusal meant for old versions, fail with their codes',
  async ({ page, backend }) => {
    const oddAnswer = await backend.hold({ verb: 'GET', path: '/app/settings/localization', status: 200, body: [] });
    const refusal = await backend.hold({ verb: 'GET', path: '/app/content', status: 426 });
    // An error page that shows before the app has found the network tries again by itself.
    const network = page.waitForResponse((response) => response.request().method() === 'HEAD');
    await page.goto('/');
    await network;
    await oddAnswer.letGo();
    for (const code of [/103/, /111/]) {
      await expect(page.getByText(code)).toBeVisible();
      await page.getByRole('button', { name: 'Retry' }).click();
      await refusal.letGo();
    }
    await expect(page.getByRole('tab', { name: 'Find Charger' })).toBeVisible();
  },
);

road.describe('in another language', () => {
  road.use({ stored: { 'user.locale': 'de' } });

  for (const [what, lost] of [
    ['shared code', /\/__common-/],
    ['the screens’ code', /\/prepareNavigation-/],
  ] as const) {
    road(
      `${what} that didn’t come is asked for again, also when a web page came in its place`,
      async ({ page, backend }) => {
        await backend.changeUser('anna@charge.demo', { profile: { locale: 'de' } });
        const retry = page.getByRole('button');
        await page.route(lost, (route) => route.fulfill({ contentType: 'text/html', body: '<!DOCTYPE html>' }));
        await page.goto('/');
        await retry.waitFor();
        await page.unroute(lost);
        await page.route(lost, (route) => route.abort());
        await retry.click();
        await retry.waitFor();
        await page.unroute(lost);
        await retry.click();
        await expect(page.getByRole('tab', { name: 'Ladestation finden' })).toBeVisible();
      },
    );
  }
});

road(
  'a screen’s code comes with the network, or with the release that has taken it away',
  async ({ page, context }) => {
    const open = async (section: string) => {
      await page.getByRole('button', { name: 'More options' }).click();
      await page.getByRole('dialog', { name: 'More options' }).getByText(section).click();
    };
    await page.goto('/');
    await page.getByRole('tab', { name: 'Find Charger' }).waitFor();
    await context.setOffline(true);
    await open('Settings');
    await page.getByRole('button', { name: 'Retry' }).waitFor();
    await context.setOffline(false);
    await expect(page.getByRole('switch').first()).toBeVisible();

    await page.getByRole('button', { name: 'Back' }).click();
    await page.route(/\/FavoritesScreen-/, (route) => route.fulfill({ status: 404 }));
    await page.route('/', async (route) => {
      if (route.request().isNavigationRequest()) return route.fallback();
      const answer = await route.fetch();
      return route.fulfill({ response: answer, body: (await answer.text()).replace('/__common-', '/__common-0') });
    });
    const restart = page.waitForEvent('load');
    await page.getByRole('dialog', { name: 'More options' }).getByText('Favorites').click();
    await restart;
    await expect(page.getByRole('tab', { name: 'Find Charger' })).toBeVisible();

    // The host still has both releases, and serves now one, now the other.
    await open('Favorites');
    await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  },
);

road('opened without network, the app goes on by itself once that is back', async ({ page, context }) => {
  await page.route(/\/api\//, async (route) => {
    await context.setOffline(true);
    await route.abort('internetdisconnected');
  });
  await page.goto('/');
  await page.getByRole('button', { name: 'Retry' }).waitFor();
  // A request that is still being refused would take the network away again.
  await page.unrouteAll({ behavior: 'wait' });
  await context.setOffline(false);
  await expect(page.getByRole('tab', { name: 'Find Charger' })).toBeVisible();
});
