/*
 * Builds the app for the browser, starts a backend that serves it, and saves screenshots into a
 * temporary folder, printing each path. The options settle the language, theme, user and viewport
 * before the page opens. Then either `walk` opens one address and presses the given texts in turn,
 * or `takeTour` goes through the screens and prints the flaws found on each. Both work on the same
 * page and save through `take`.
 */
import { mkdtempSync } from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { parseArgs } from 'node:util';

import { THEME_CORE } from '@/design_system/theme/coreTheme';
import { isOfferedLanguage } from '@/features/app_settings/data/language/languagesLabels';

import { enlargeLetters } from '../e2e/harness/enlargeLetters';
import { openChromium } from '../e2e/harness/openChromium';
import { speak } from '../e2e/harness/speak';
import { startBackend } from '../e2e/harness/startBackend';
import { USUAL } from '../e2e/harness/watchForErrors';
import { IN_BERLIN } from '../e2e/harness/whereabouts';
import { flawsOnScreen } from '../e2e/tour/flawsOnScreen';
import { tour } from '../e2e/tour/tour';
import { buildForBrowser } from './buildForBrowser';

const USAGE = `npm run look -- [/path] ["text to press" …] [--as EMAIL] [--dark] [--large] [--tablet] [--width N] [--language TAG]
Saves a picture of the app after it has opened, and one after each press. With --large, letters are as large as a
phone's settings can make them.
With --all: one of every screen, and what is amiss on it; with --screen NAME of that one.`;

const look = async () => {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      as: { type: 'string' },
      dark: { type: 'boolean' },
      large: { type: 'boolean' },
      tablet: { type: 'boolean' },
      language: { type: 'string', default: 'en' },
      width: { type: 'string' },
      all: { type: 'boolean' },
      screen: { type: 'string' },
      help: { type: 'boolean' },
    },
  });
  const { language } = values;
  // Runs before anything is built or started, so a language that isn't offered costs no more than
  // printing the usage.
  if (values.help || !isOfferedLanguage(language)) return console.log(USAGE);
  // Takes the address out of the list, so that only texts to press remain: `/map Start` opens
  // `/map` and leaves `Start`.
  const address = positionals[0]?.startsWith('/') ? positionals.shift() : '/';

  const backend = await startBackend({ webRoot: await buildForBrowser() });
  await speak(backend, language, values.as);
  const browser = await openChromium();
  const stored = { 'user.theme': values.dark ? 'DARK' : 'LIGHT', 'user.locale': language };
  // `--width` replaces the width alone: `--tablet --width 600` gives 600 by 1180.
  const { width, height } = values.tablet ? { width: 820, height: 1180 } : { width: 390, height: 844 };
  const page = await browser.newPage({
    baseURL: backend.url,
    viewport: { width: Number(values.width ?? width), height },
    hasTouch: values.tablet,
    ...IN_BERLIN,
    storageState: await backend.browserState(values.as, stored),
  });
  // The loader of this script wraps inner functions in a call of `__name`, which the page doesn't have.
  await page.addInitScript('globalThis.__name = (named) => named');
  // Init scripts run before the page's own at each navigation, so they must be added before the
  // first `goto`.
  if (values.large) await page.addInitScript(enlargeLetters, THEME_CORE.maxFontSizeScale);
  // The address is joined to the message before the test, so `USUAL` can match either of them.
  page.on('console', (message) => {
    const text = `${message.text()} (${message.location().url})`;
    if (message.type() === 'error' && !USUAL.test(text)) console.log(text);
  });
  page.on('pageerror', (error) => console.log(error.stack));

  const folder = mkdtempSync(path.join(os.tmpdir(), 'look-'));
  const take = async (name: string) => {
    await page.waitForTimeout(500);
    // A chart is drawn only after it was measured, which may take two frames without a graphics card.
    await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))));
    // Each run of characters other than ASCII letters, digits and underscores becomes one hyphen:
    // `1-Sign in` is saved as `1-Sign-in.png`.
    const file = path.join(folder, `${name.replace(/\W+/g, '-')}.png`);
    await page.screenshot({ path: file });
    console.log(file);
  };
  // Leaves out the unseen bold copy of a tab's label.
  const shown = page.locator(':not([aria-hidden="true"], [aria-hidden="true"] *)');
  const walk = async () => {
    await page.goto(address ?? '/');
    // Waits for the first text: the loading screen has none.
    await page.locator('#root').getByText(/\S/).filter({ visible: true }).first().waitFor();
    await page.waitForLoadState('networkidle');
    await take('0-open');
    for (const [index, text] of positionals.entries()) {
      // A failed press ends the walk without throwing, so the browser and the backend are still
      // closed below. The exit code tells the caller.
      try {
        // The text may be visible words or a label, as on a button that has only an icon. `first`
        // is needed because Playwright refuses to click when several elements match.
        await page.getByText(text).or(page.getByLabel(text)).and(shown).first().click({ timeout: 5000 });
      } catch {
        process.exitCode = 1;
        return console.log(`Couldn't press "${text}": the last picture shows what is there.`);
      }
      // Counts from 1, as the opening picture has 0.
      await take(`${index + 1}-${text}`);
    }
  };
  const takeTour = async (wanted?: string) => {
    for await (const { name } of tour(page, backend, { stored, isEachOnce: true, wanted })) {
      await take(name);
      for (const flaw of await flawsOnScreen(page)) console.log(`  ${flaw}`);
      // Reached only once the wanted screen is saved, so getting past the loop with a name means
      // that the tour had no such screen.
      if (wanted) return;
    }
    if (wanted) console.log(`No screen is named "${wanted}": see src/app/routes/ScreenName.ts`);
  };
  // `--screen` works without `--all`, and narrows the tour to one screen if both are given.
  await (values.all || values.screen ? takeTour(values.screen) : walk());
  await browser.close();
  await backend.close();
};

void look();
