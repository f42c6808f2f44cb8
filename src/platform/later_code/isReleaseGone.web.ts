const PATIENCE = 5000;
const RELEASE_CHANGE_MS = 60_000;

/** The code that all screens share is named after its content, and so tells one release from another. */
const SHARED_CODE = /\/__common-\w+\.js/;

/** While a host changes its release, it may serve the old and new one in turn: the page would reload without end. */
const wasJustReloaded = () =>
  performance.now() < RELEASE_CHANGE_MS &&
  performance.getEntriesByType('navigation').some((entry) => 'type' in entry && entry.type === 'reload');

/** Whether the host serves another release by now, and may have removed this one's code. */
export const isReleaseGone = async (): Promise<boolean> => {
  if (wasJustReloaded()) return false;
  try {
    const page = await fetch('/', { cache: 'reload', signal: AbortSignal.timeout(PATIENCE) });
    const [served] = SHARED_CODE.exec(await page.text()) ?? [];
    const [own] =
      SHARED_CODE.exec(document.querySelector<HTMLScriptElement>('script[src*="/__common-"]')?.src ?? '') ?? [];
    return served !== undefined && own !== undefined && served !== own;
  } catch {
    return false;
  }
};
