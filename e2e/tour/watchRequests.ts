import type { Page, Request } from '@playwright/test';
import { expect } from './expect';

const LOADERS = '[aria-busy="true"]';

/** The returned function waits until all the page's requests are answered and no loader is shown. */
export const watchRequests = (page: Page) => {
  const open = new Set<Request>();
  let count = 0;
  page.on('request', (request) => {
    // The map’s workers, the socket and the browser’s stand-in for Bluetooth never come to an end.
    if (/^blob:|\/(socket\.io|nearby)\b/.test(request.url())) return;
    open.add(request);
    count += 1;
  });
  page.on('requestfinished', (request) => open.delete(request));
  page.on('requestfailed', (request) => open.delete(request));
  page.on('load', () => open.clear());

  const unrest = async (mayLoad: boolean): Promise<string[]> => {
    const before = count;
    await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 80)));
    const isLoading = !mayLoad && (await page.locator(LOADERS).filter({ visible: true }).count()) > 0;
    return [
      ...[...open].map((request) => request.url()),
      ...(count > before ? ['a new request'] : []),
      ...(isLoading ? ['a loader'] : []),
    ];
  };
  return (where: string, mayLoad = false) =>
    expect.poll(() => unrest(mayLoad), { message: `What ${where} still waits for`, intervals: [50] }).toEqual([]);
};
