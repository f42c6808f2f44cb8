import { chromium } from 'playwright-core';
import { createLocalBackend } from './createLocalBackend';
void (async () => {
  const backend = await createLocalBackend({ port: 41501, control: true, quiet: true, webRoot: '/tmp/texts/app/dist' });
  const b = await chromium.launch({ executablePath: '/usr/bin/chromium', args: ['--no-first-run'] });
  const p = await b.newPage({ viewport: { width: 390, height: 844 } });
  await p.addInitScript(() => localStorage.setItem('app:user.locale', '"ar"'));
  await p.goto(backend.url); await p.waitForTimeout(2500);
  console.log(await p.evaluate(() => { const out: string[] = []; let e: Element | null = document.querySelector('[data-testid="select-operator-country-title"]'); while (e) { const r = e.getBoundingClientRect(); const s = getComputedStyle(e); out.push([e.tagName, e.getAttribute('dir'), Math.round(r.left), Math.round(r.top), Math.round(r.width), Math.round(r.height), s.position, s.display, s.opacity, s.transform, s.left, s.right].join(' ')); e = e.parentElement; } return out.join('\n'); }));
  await b.close(); await backend.close(); process.exit(0);
})();
