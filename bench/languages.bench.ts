import type { Page } from '@playwright/test';
import { openChromium } from '../e2e/harness/openChromium';
import { createLocalBackend } from '../local_backend/createLocalBackend';
import { buildForBrowser } from '../scripts/buildForBrowser';
import type { Measurement } from './Measurement';
import { millisecondsOf } from './ratioInTurns';

const sees = (page: Page, text: string) =>
  page.waitForFunction((wanted) => document.getElementById('root')?.innerText.includes(wanted), text);

const heapOf = async (page: Page): Promise<number> => {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize;
};

/** Changes the first screen from English to German, and compares time and memory with before. */
const change = async (): Promise<{ time: number; memory: number }> => {
  const backend = await createLocalBackend({ webRoot: await buildForBrowser(), quiet: true });
  const browser = await openChromium();
  const page = await browser.newPage();
  const opening = await millisecondsOf(async () => {
    await page.goto(backend.url);
    await sees(page, 'Where do you charge');
  });
  const before = await heapOf(page);
  await page.getByText('English').click();
  const german = page.getByText('Deutsch');
  await german.waitFor();
  const changing = await millisecondsOf(async () => {
    await german.click();
    await sees(page, 'Wo laden Sie');
  });
  const memory = (await heapOf(page)) / before;
  await browser.close();
  await backend.close();
  return { time: changing / opening, memory };
};

const changed = change();

export const measurements: Measurement[] = [
  { name: 'a change of language, against opening the app', limit: 0.15, ratio: async () => (await changed).time },
  // Languages that nobody has chosen take no memory.
  { name: 'memory after a change of language, against before', limit: 1.35, ratio: async () => (await changed).memory },
];
