import type { Page } from '@playwright/test';
import { DEMO_PASSWORD } from '../../local_backend/seeds/drivers';
import { expect, road } from '../harness/road';
import { enterPassword } from '../harness/signIn';

const enterEmail = async (page: Page, email: string, link = '/') => {
  await page.goto(link);
  await page.getByText('Germany').click();
  await page.getByLabel('E-mail').fill(email);
  await page.getByText('Continue with email').click();
};

/** Shows a page of another host that tells the app its address, as the operator's pages do. */
const showAt = (page: Page, address: string, content: string) =>
  page.route(address, (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<script>parent.postMessage(JSON.stringify({ type: 'navigation', url: location.href }), '*')</script>${content}`,
    }),
  );

road.describe('for a signed-in driver', () => {
  road.use({ driver: 'anna@charge.demo' });

  road('a page in the app can’t read what the app stores', async ({ page, baseURL }) => {
    const spy = `${baseURL}/spy`;
    await showAt(
      page,
      spy,
      `<p></p><script>
        const reach = (find) => { try { return find().length; } catch (error) { return error.name; } };
        document.querySelector('p').textContent = [() => localStorage, () => parent.localStorage].map(reach);
      </script>`,
    );
    await page.goto(`/genericWebView/${encodeURIComponent(encodeURIComponent(spy))}`);
    await expect(page.frameLocator('iframe').getByText('SecurityError,SecurityError')).toBeVisible();
  });

  road('links in texts and documents open outside the app, and run nothing', async ({ page, context, backend }) => {
    const outside = `${backend.url}/documents/report`;
    const document = `${backend.url}/documents/new`;
    await backend.changeOperator('DE', {
      terms: [
        {
          version_id: 99,
          type: 'signup',
          title: 'New Terms',
          consent_type: 'automatic',
          consent_required: true,
          urls: { en: document },
          version_summary: `<a href="javascript:open('/')">Run</a> <a href="${outside}">Read</a>`,
        },
      ],
    });
    await showAt(page, document, `<a href="${outside}"><b>Prices</b></a>`);
    const press = (link: string) => page.frameLocator('iframe').last().getByText(link).click();
    // The screen takes no press for a moment after it has come; a frame doesn't show when that is over.
    const follow = (link: string) =>
      expect(async () => {
        const [tab] = await Promise.all([context.waitForEvent('page', { timeout: 2000 }), press(link)]);
        await expect(tab).toHaveURL(outside);
        // The app must be in front before it can be pressed again.
        await tab.close();
      }).toPass();

    await page.goto('/');
    await follow('Read');
    await page.getByText('New Terms').click();
    await follow('Prices');
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(async () => {
      await press('Run');
      await expect(page.getByText('Something went wrong. Please try again')).toBeVisible({ timeout: 2000 });
    }).toPass();
  });
});

road('the operator’s app comes after a sign-in, and goes at its closing address', async ({ page, backend }) => {
  const url = `${backend.url}/embedded/parking`;
  const app = { id: 9, trigger: 'login', url, closeUrl: `${url}/done`, navigationType: 'close' } as const;
  await backend.changeOperator('DE', { embeddedApps: [app] });

  await enterEmail(page, 'anna@charge.demo');
  await page.getByLabel('Password').fill(DEMO_PASSWORD);
  await page.getByRole('button', { name: 'Login' }).click();
  const leave = page.frameLocator('iframe').getByRole('link', { name: 'Not now' });
  await leave.click();
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'Find Charger' })).toBeVisible();
  expect(await backend.requests('GET', '/app/embedded-urls/9/trigger')).toHaveLength(1);
});

road.describe(() => {
  road.use({ driver: 'anna@charge.demo', stored: { 'operator.country': 'DE' }, expectedErrors: /status of 404/ });

  road('a charger opens also after the operator has taken back its own page for it', async ({ page, backend }) => {
    const url = `${backend.url}/embedded/parking`;
    const app = { id: 9, trigger: 'on_evse_selected', url, closeUrl: `${url}/done`, navigationType: 'close' } as const;
    await backend.changeOperator('DE', { embeddedApps: [app] });
    await page.goto('/');
    await page.getByRole('tab', { name: /Scan/ }).click();
    await backend.changeOperator('DE', { embeddedApps: [] });
    await page.getByRole('textbox').fill('400102');
    await page.getByRole('button', { name: 'Enter' }).click();
    await expect(page.getByText(/^Failed to load the selected charge point/)).toBeVisible();
    await page.getByRole('button', { name: 'Enter' }).click();
    await expect(page.getByTestId('start-session-container-start-charging-button')).toBeVisible();
  });
});

road('a sign-up page can sign in only from its own address', async ({ page, backend }) => {
  const url = 'https://join.charge.demo/';
  await backend.changeOperator('DE', {
    login: { signupUrl: url },
    embeddedApps: [{ id: 9, trigger: 'on_sign_up', url, navigationType: 'close' }],
  });
  const welcome = await (await fetch(`${backend.url}/sign-up`)).text();
  await showAt(page, '**/embedded-urls/9/trigger*', `<a href="https://silent.example/">Read more</a>${welcome}`);
  const post = (said: object) => `<script>parent.postMessage(${JSON.stringify(JSON.stringify(said))}, '*')</script>`;
  const stolen = post({ nonce: 'stolen' });
  const strangers = {
    'https://silent.example/': `${stolen}<a href="https://lying.example/">Go on</a>`,
    'https://lying.example/': `${post({ type: 'navigation', url })}${stolen}<p>The end</p>`,
  };
  for (const [address, body] of Object.entries(strangers)) {
    await page.route(address, (route) => route.fulfill({ contentType: 'text/html', body }));
  }

  await enterEmail(page, 'emil@charge.demo');
  await page.getByRole('button', { name: 'Sign up' }).click();
  const frame = page.frameLocator('iframe');
  await frame.getByText('Read more').click();
  await frame.getByText('Go on').click();
  await expect(frame.getByText('The end')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();

  await page.getByRole('button', { name: 'Sign up' }).click();
  await frame.getByText('Open the app').click();
  // The user is signed in: new users see the terms first.
  await expect(page.getByRole('heading', { name: 'Terms of Service' })).toBeVisible();
  expect(await backend.requests('POST', '/app/oauth/token')).toHaveLength(1);
});

road('a sign-up page that loads late doesn’t open for a user who has gone back', async ({ page, backend }) => {
  const url = 'https://join.charge.demo/';
  await backend.changeOperator('DE', {
    login: { signupUrl: url },
    embeddedApps: [{ id: 9, trigger: 'on_sign_up', url, navigationType: 'close' }],
  });
  await enterEmail(page, 'mistyped@charge.demo');
  const content = await backend.hold({ verb: 'GET', path: '/app/embedded-urls/9/trigger' });
  await page.getByRole('button', { name: 'Sign up' }).click();
  await content.reached();
  await page.getByRole('button', { name: 'Change email address' }).click();
  const answer = page.waitForResponse('**/embedded-urls/9/trigger*');
  await content.letGo();
  await (await answer).finished();
  await page.getByLabel('E-mail').fill('emil@charge.demo');
  await page.getByText('Continue with email').click();
  await expect(page.getByRole('button', { name: 'Sign up' })).toBeVisible();
});

road('the operator’s app lies over the screen of a link, and goes at a plain link', async ({ page, backend }) => {
  const url = 'https://welcome.charge.demo/';
  const app = { id: 9, trigger: 'login', url, closeUrl: `${url}done`, navigationType: 'none' } as const;
  await backend.changeOperator('DE', { embeddedApps: [app] });
  await showAt(page, '**/embedded-urls/9/trigger*', '<a href="done">Done</a>');
  await page.route(app.closeUrl, (route) => route.fulfill({ body: 'A page that tells nobody where it is' }));

  await enterEmail(page, 'anna@charge.demo', '/page/settings');
  await enterPassword(page);
  await page.frameLocator('iframe').getByText('Done').click();
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible();
});

road('a page that the operator’s app leads on to can’t close it, but the user can', async ({ page, backend }) => {
  const url = 'https://welcome.charge.demo/';
  const app = { id: 9, trigger: 'login', url, closeUrl: `${url}done`, navigationType: 'none' } as const;
  await backend.changeOperator('DE', { embeddedApps: [app] });
  await showAt(page, '**/embedded-urls/9/trigger*', '<a href="https://lying.example/">Go on</a>');
  const lie = JSON.stringify(JSON.stringify({ type: 'navigation', url: app.closeUrl }));
  await showAt(page, 'https://lying.example/', `<script>parent.postMessage(${lie}, '*')</script><p>The end</p>`);

  await enterEmail(page, 'anna@charge.demo');
  await enterPassword(page);
  const close = page.getByRole('button', { name: 'Close', exact: true });
  const goOn = page.frameLocator('iframe').getByText('Go on');
  await expect(goOn).toBeVisible();
  await expect(close).toBeHidden();
  await goOn.click();
  await expect(close).toBeVisible();
  await expect(page.frameLocator('iframe').getByText('The end')).toBeVisible();
  await close.click();
  await expect(page.locator('iframe')).toHaveCount(0);
});
