import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { themeConfigurationSettings } from '@brand/brandConfiguration';
import type { Browser } from '@playwright/test';
import { openChromium } from '../e2e/harness/openChromium';
import { createLocalBackend } from '../local_backend/createLocalBackend';
import { buildForBrowser } from '../scripts/buildForBrowser';
import { buildPage } from './buildPage';
import { buildWithSourceMaps } from './buildWithSourceMaps';
import type { Measurement } from './Measurement';
import { millisecondsOf, ratioInTurns } from './ratioInTurns';
import { startScripts } from './startScripts';
import { codeWithout } from './codeWithout';
import { type App, withApp } from './withApp';

const app = buildForBrowser();
const emptyPage = app.then(() => buildPage('emptyPage'));

/** The sources that only draw: the design system with the libraries that nothing else needs, and the screens. */
const VIEWS =
  /src\/(design_system|navigation|shared)\/|src\/features\/[^/]+\/(components|screens)\/|react-native-toast-message|@gorhom\/|expo-linear-gradient|fontsource/;

const DEVICES =
  /src\/platform\/(map|camera|bluetooth)\/|maplibre|supercluster|world-atlas|expo-camera|barcode|zxing|ble-manager|esp-idf/;
const NOTHING = /(?!)/;

const withSourceMaps = emptyPage.then(buildWithSourceMaps);

const startBytes = (webRoot: string): number =>
  startScripts(webRoot).reduce((sum, file) => sum + gzipSync(readFileSync(file)).length, 0);

const startCodeWithout = async (sources: RegExp): Promise<string> =>
  startScripts(await withSourceMaps)
    .map((file) => codeWithout(sources, file))
    .join('');

const timeToFirstText = async (browser: Browser, url: string): Promise<number> => {
  const page = await browser.newPage();
  const time = await millisecondsOf(async () => {
    await page.goto(url);
    // Looks at every frame; a locator would look only twice a second.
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

const firstPinsRatio = async ({ backend, newPhone }: App): Promise<number> => {
  const bare = await createLocalBackend({ webRoot: await buildPage('mapPage'), quiet: true });
  const timeToPins = async (url: string) => {
    const phone = await newPhone();
    const page = await phone.newPage();
    const time = await millisecondsOf(async () => {
      await page.goto(url);
      await page.waitForFunction(() => document.querySelector('[data-testid^="marker-"]'));
    });
    await phone.close();
    return time;
  };
  const ratio = await ratioInTurns(
    async () => (await timeToPins(backend.url)) - brandAnimation,
    () => timeToPins(bare.url),
  );
  await bare.close();
  return ratio;
};

export const measurements: Measurement[] = [
  {
    name: 'start bundle without design system and screens, compressed, against an empty page',
    limit: 1.3,
    ratio: async () => gzipSync(await startCodeWithout(VIEWS)).length / startBytes(await emptyPage),
  },
  {
    name: 'start bundle, compressed, against an empty page',
    limit: 1.4,
    ratio: async () => startBytes(await app) / startBytes(await emptyPage),
  },
  {
    name: 'start bundle, against the same without code for map, scanner and Bluetooth',
    limit: 1,
    ratio: async () => (await startCodeWithout(NOTHING)).length / (await startCodeWithout(DEVICES)).length,
  },
  {
    name: 'time to the first screen without the brand’s animation, against an empty page',
    limit: 1.5,
    ratio: firstScreenRatio,
  },
  {
    name: 'a driver’s time to the first pins without the brand’s animation, against a bare page with the same map',
    limit: 1.5,
    ratio: () => withApp(firstPinsRatio),
  },
];
