/** People get a real map, from a provider that wants no key. Tests stay with the local backend's sketch. */
export const choosePublicMap = (): void => {
  process.env.EXPO_PUBLIC_MAP_STYLE_LIGHT ??= 'https://tiles.openfreemap.org/styles/bright';
  process.env.EXPO_PUBLIC_MAP_STYLE_DARK ??= 'https://tiles.openfreemap.org/styles/dark';
};
