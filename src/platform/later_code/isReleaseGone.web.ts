const PATIENCE = 5000;
const RELEASE_CHANGE_MS = 60_000;

/** Named after its content, the code that all screens share tells one release from another. */
const SHARED_CODE = /\/__common-\w+\.js/;

/** While a host changes its release, it may serve the old and the new one in turn: loading anew would never end. */
const wasJustReloaded = () =>
  performance.now() < RELEASE_CHANGE_MS &&
  performance.getEntriesByType('navigation').some((entry) => 'type' in entry && entry.type === 'reload');

/** Whether the host serves another release by now, and may have taken this one's code away. */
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
