import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import type { Measurement } from './Measurement';
import { ANNA, type App, withApp } from './withApp';
import { withDrawings } from './withDrawings';
import { workOf } from './workOf';

/** At this speed there is an event each second: the backend sends one every ten seconds of a session. */
const AN_EVENT_EACH_SECOND = 10;
/** Seconds, or rounds, after which the browser has compiled all code that it will compile. */
const WARM = 20;

const whenCharging = (page: Page) =>
  page
    .getByTestId('charging-container-status')
    .filter({ hasText: /^Charging$/ })
    .waitFor();

/** The page's memory after its garbage was collected. */
const memoryOf = async (page: Page): Promise<number> => {
  const browser = await page.context().newCDPSession(page);
  await browser.send('HeapProfiler.collectGarbage');
  const { usedSize } = await browser.send('Runtime.getHeapUsage');
  await browser.detach();
  return usedSize;
};

const minuteOfCharging = ({ backend, newPhone }: App) =>
  withDrawings(async (bare) => {
    await backend.setSpeed(AN_EVENT_EACH_SECOND);
    // With free energy, half of the figures wouldn't change.
    await backend.changeUser(ANNA, { subscription: null });
    await backend.startSession(ANNA, { evseId: 20_006, paymentMethodId: 201 });
    const session = await (await newPhone()).newPage();
    let events = 0;
    session.on('websocket', (socket) =>
      socket.on('framereceived', ({ payload }) => (events += Number(payload.includes('SessionChanged')))),
    );
    await session.goto('/');
    await whenCharging(session);
    await bare.evaluate(() => show('charging'));
    // What is left from opening the app isn't counted. A browser also drops compiled code then, hence the wait.
    await Promise.all([memoryOf(session), memoryOf(bare)]);
    await sleep(WARM * 1000);
    events = 0;
    const minute = sleep(60_000);
    const [ours, least] = await Promise.all([workOf(session, () => minute), workOf(bare, () => minute)]);
    if (events < 55) throw new Error(`Only ${events} events came in a minute`);
    return ours / least;
  });

const chargeOnce = async (page: Page) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  // The drawer of the round before may still cover the pin.
  await page.getByTestId('marker-pin-1001').dispatchEvent('click');
  await button(/CCS/).first().click();
  await page
    .getByTestId('zones')
    .getByRole('button', { name: /400101.*available/ })
    .click();
  await button('Start Charging').click();
  await whenCharging(page);
  await button('Stop Charging').click();
  await page.getByTestId('session-summary-container-cost').waitFor();
  await button(/back/i).click();
};

const growthOfMemory = async ({ backend, newPhone }: App) => {
  await backend.setSpeed(30);
  await backend.changeOperator('DE', { global: { features: { pins: { isGroupingEnabled: false } } } });
  const page = await (await newPhone()).newPage();
  await page.goto('/');
  let early = NaN;
  for (let round = 1; round <= 2 * WARM; round += 1) {
    await chargeOnce(page);
    if (round === WARM) early = await memoryOf(page);
  }
  return (await memoryOf(page)) / early;
};

export const measurements: Measurement[] = [
  {
    name: 'a minute of a running session with an event each second, against a bare page that draws as often',
    limit: 1.5,
    ratio: () => withApp(minuteOfCharging),
  },
  {
    name: 'memory after 40 rounds of map, start, stop and summary, against after the 20th',
    limit: 1.05,
    ratio: () => withApp(growthOfMemory),
  },
];
