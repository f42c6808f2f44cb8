import { readFileSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import { themeConfigurationSettings } from '@brand/brandConfiguration';
import type { Browser } from '@playwright/test';
import { openChromium } from '../e2e/harness/openChromium';
import { createLocalBackend } from '../local_backend/createLocalBackend';
import { buildForBrowser } from '../scripts/buildForBrowser';
import { buildPage } from './buildPage';
import type { Measurement } from './Measurement';
import { millisecondsOf, ratioInTurns } from './ratioInTurns';

const app = buildForBrowser();
const emptyPage = app.then((webRoot) => buildPage('emptyPage', webRoot));

/** The compressed size of the scripts that a browser loads before it shows anything; what later screens share follows. */
const startBytes = (webRoot: string): number => {
  const html = readFileSync(path.join(webRoot, 'index.html'), 'utf8');
  const scripts = [...html.matchAll(/<script src="([^"]+)"/g)].map(([, address = '']) => address);
  const first = scripts.filter((address) => !address.includes('/__common-'));
  return first.reduce((sum, address) => sum + gzipSync(readFileSync(path.join(webRoot, address))).length, 0);
};

const timeToFirstText = async (browser: Browser, url: string): Promise<number> => {
  const page = await browser.newPage();
  const time = await millisecondsOf(async () => {
    await page.goto(url);
    // Asked at every frame; a locator would look twice a second.
    await page.waitForFunction(() => document.getElementById('root')?.innerText.trim());
  });
  await page.close();
  return time;
};

/** The loading screen takes its time on purpose. */
const brandAnimation = themeConfigurationSettings.loadingScreenConfig.animationDuration;

const firstScreenRatio = async (): Promise<number> => {
  const ours = await createLocalBackend({ webRoot: await app, quiet: true });
  const bare = await createLocalBackend({ webRoot: await emptyPage, quiet: true });
  const browser = await openChromium();
  const ratio = await ratioInTurns(
    async () => (await timeToFirstText(browser, ours.url)) - brandAnimation,
    () => timeToFirstText(browser, bare.url),
  );
  await Promise.all([browser.close(), ours.close(), bare.close()]);
  return ratio;
};

export const measurements: Measurement[] = [
  {
    // 1.3 for the app's core; the rest is the design system.
    name: 'start bundle, compressed, against an empty page',
    limit: 1.5,
    ratio: async () => startBytes(await app) / startBytes(await emptyPage),
  },
  {
    name: 'time to the first screen without the brand’s animation, against an empty page',
    limit: 1.5,
    ratio: firstScreenRatio,
  },
];
