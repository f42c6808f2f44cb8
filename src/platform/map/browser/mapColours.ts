const LIGHT = { water: '#c6dcea', land: '#eef0ec', border: '#b4b9bd' };
const DARK = { water: '#000000', land: '#212121', border: '#757575' };

/** Apart from the map's code, as the map is land also before that code is there. */
export const mapColours = (isDark: boolean) => (isDark ? DARK : LIGHT);
