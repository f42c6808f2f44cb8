import { chromium } from 'playwright-core';
import { createLocalBackend } from '/work/main/local_backend/createLocalBackend';
import { createControlClient } from '/work/main/local_backend/controlClient';
void (async () => {
  const backend = await createLocalBackend({ port: 41501, control: true, quiet: true, webRoot: '/tmp/texts/app/dist' });
  const control = createControlClient(backend.url);
  const codes: [string,string][] = [['DE','Germany'],['AT','Austria'],['BG','Bulgaria'],['IE','Ireland'],['FR','France'],['NL','Netherlands'],['CH','Switzerland'],['GB','United Kingdom'],['SE','Sweden'],['All Other','Other']];
  const body = { isEnabled: true, defaultCountry: 'DE', countries: codes.map(([code, name]) => ({ code, name })) };
  await control.intervene({ verb: 'GET', path: '/app/settings/operator', status: 200, body, times: 50 });
  const b = await chromium.launch({ executablePath: '/usr/bin/chromium', args: ['--no-first-run','--disable-background-networking','--disable-component-update','--disable-sync','--disable-quic'] });
  for (const scheme of ['light', 'dark'] as const) {
    const p = await b.newPage({ viewport: { width: 390, height: 844 }, colorScheme: scheme });
    p.on('pageerror', (e) => console.log('ERR', e.message)); p.on('console', (m) => m.type() === 'error' && console.log('console', m.text().slice(0, 300)));
    await p.addInitScript((t) => localStorage.setItem('app:user.theme', t), JSON.stringify(scheme.toUpperCase()));
    await p.goto(backend.url); await p.waitForTimeout(2500);
    await p.screenshot({ path: `/tmp/texts/${scheme}.png` });
    if (scheme === 'light') {
      await p.getByText('Austria').click(); await p.waitForTimeout(800);
      await p.screenshot({ path: '/tmp/texts/loading.png' });
      await p.evaluate(() => (globalThis as any).answer(false)); await p.waitForTimeout(500);
      await p.screenshot({ path: '/tmp/texts/failed.png' });
      await p.getByText('Retry').click(); await p.waitForTimeout(300);
      await p.evaluate(() => (globalThis as any).answer(true)); await p.waitForTimeout(500);
      console.log('at login', await p.getByTestId('login').isVisible(), await p.evaluate(() => localStorage.getItem('app:operator.country')));
      await p.goto(backend.url); await p.waitForTimeout(1500);
      await p.getByTestId('select-operator-country-language-switcher').click(); await p.waitForTimeout(400);
      await p.screenshot({ path: '/tmp/texts/languages.png' });
      await p.getByTestId('ar').click(); await p.waitForTimeout(3000);
      await p.screenshot({ path: '/tmp/texts/arabic.png' });
      console.log(await p.evaluate(() => localStorage.getItem('app:user.locale')));
    }
    await p.close();
  }
  await b.close(); await backend.close(); process.exit(0);
})();
