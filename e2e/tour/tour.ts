import type { Page } from '@playwright/test';

import type { Leaf } from '@/app/routes/RouteParameters';
import { isOfferedLanguage } from '@/features/app_settings/data/language/languagesLabels';
import { screens } from '@/navigation/screens';

import { speak } from '../harness/speak';
import type { RoadBackend, StoredValues } from '../harness/startBackend';
import { holderAt, type Navigation, navigationOf, openIn } from './navigationOf';
import { parameters } from './parameters';
import { visits } from './visits';
import { watchRequests } from './watchRequests';

/** The installer's screens show the charger whose PIN was entered last. */
const BEHIND_A_PIN = 'BLEInstallerConfigurationsStack';
/** This screen disappears once a country is chosen. */
const ONLY_ONCE = 'SelectOperatorCountry';
/** This screen waits for a card. */
const KEEPS_LOADING = 'ReadRfIdTag';

export interface Stop {
  name: Leaf;
  /** The stacks that hold the screen, outermost first, and the screen itself. */
  path: string[];
  /** The screen that its stack shows now. */
  shown: string | undefined;
}

interface Options {
  /** What the app has stored at each of its starts. */
  stored?: StoredValues;
  /** Opens each screen only in the first stack that holds it. */
  isEachOnce?: boolean;
  /** Opens only this screen. */
  wanted?: string;
}

const isScreen = (name: string): name is Leaf => name in screens;

/**
 * Opens every screen in every stack that holds it, with the demo's data, and yields each when it has come to rest. It
 * doesn't depend on texts, so it works in any language.
 */
export async function* tour(
  page: Page,
  backend: RoadBackend,
  { stored = {}, isEachOnce = false, wanted }: Options = {},
): AsyncGenerator<Stop> {
  page.setDefaultTimeout(30_000);
  const untilAtRest = watchRequests(page);
  const skipped = new Set<string>();
  const given = parameters(backend.url);

  /** A stack draws its first screen at once, so that screen needs its parameters from the start. */
  const forFirstScreen = (stack: string) => {
    const screen = stack.replace(/Stack$/, '');
    return isScreen(screen) && given[screen] ? { screen, params: given[screen] } : undefined;
  };

  const open = async (navigation: Navigation, holders: string[], name: string) => {
    if (name === BEHIND_A_PIN) {
      await open(navigation, holders, 'BLEInstallerVerifyPin');
      await page.locator('input').fill('4711');
      return page.getByRole('button').last().click();
    }
    const params = isScreen(name) ? given[name] : forFirstScreen(name);
    const asInstaller = holders.includes(BEHIND_A_PIN) && { ...params, installerMode: true, isBLE: true };
    return openIn(navigation, holders, name, asInstaller || params);
  };

  async function* through(navigation: Navigation, holders: string[], only?: string[]): AsyncGenerator<Stop> {
    for (const name of (await holderAt(navigation, holders)).routeNames) {
      if (skipped.has(name)) continue;
      if (isScreen(name) && (only ? !only.includes(name) : name === ONLY_ONCE)) continue;
      if (isScreen(name) && wanted && name !== wanted) continue;
      const path = [...holders, name];
      await open(navigation, holders, name);
      if (isScreen(name)) {
        if (isEachOnce) skipped.add(name);
        await untilAtRest(path.join(' > '), name === KEEPS_LOADING);
        const { routes, index } = await holderAt(navigation, holders);
        yield { name, path, shown: routes[index]?.name };
      } else yield* through(navigation, path, only);
    }
  }

  for (const visit of visits) {
    await page.goto('about:blank');
    await backend.reset();
    await visit.prepare?.(backend);
    const locale = String(stored['user.locale']);
    if (isOfferedLanguage(locale)) await speak(backend, locale, visit.driver);
    const values = { 'operator.country': 'DE', ...stored, ...visit.stored };
    await page.context().setStorageState(await backend.browserState(visit.driver, values));
    await page.goto('/');
    await navigationOf(page);
    await untilAtRest('the start');
    await visit.walk?.(page, await navigationOf(page));
    yield* through(await navigationOf(page), [], visit.only);
  }
}
