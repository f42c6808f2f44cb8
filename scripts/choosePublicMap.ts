const STYLES = 'https://tiles.openfreemap.org/styles';

const isReached = (address: string): Promise<boolean> =>
  fetch(address, { method: 'HEAD', signal: AbortSignal.timeout(3000) }).then(
    ({ ok }) => ok,
    () => false,
  );

/**
 * People get a real map, from a provider that wants no key. Where it can't be reached they get what tests always get: the
 * local backend's sketch.
 */
export const choosePublicMap = async (): Promise<void> => {
  if (process.env.EXPO_PUBLIC_MAP_STYLE_LIGHT || process.env.EXPO_PUBLIC_MAP_STYLE_DARK) return;
  if (!(await isReached(`${STYLES}/bright`))) return;
  process.env.EXPO_PUBLIC_MAP_STYLE_LIGHT = `${STYLES}/bright`;
  process.env.EXPO_PUBLIC_MAP_STYLE_DARK = `${STYLES}/dark`;
};
