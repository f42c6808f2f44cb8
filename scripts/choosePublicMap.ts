const STYLES = 'https://tiles.openfreemap.org/styles';

const isReached = (address: string): Promise<boolean> =>
  fetch(address, { method: 'HEAD', signal: AbortSignal.timeout(3000) }).then(
    ({ ok }) => ok,
    () => false,
  );

/**
 * Sets a real map for people, from a provider that needs no key. Where that can't be reached, the local backend's
 * sketch is shown, as in tests.
 */
export const choosePublicMap = async (): Promise<void> => {
  if (process.env.EXPO_PUBLIC_MAP_STYLE_LIGHT || process.env.EXPO_PUBLIC_MAP_STYLE_DARK) return;
  if (!(await isReached(`${STYLES}/bright`))) return;
  process.env.EXPO_PUBLIC_MAP_STYLE_LIGHT = `${STYLES}/bright`;
  process.env.EXPO_PUBLIC_MAP_STYLE_DARK = `${STYLES}/dark`;
};
