import { createThemeFactory } from './createThemeFactory';
import { normalizeSize } from './normalizeSize';

/**
 * Builds the theme of a brand for this device. Overrides lie over the defaults key by key:
 * a brand that names `shadows` names both of them.
 */
export const themeFactory = createThemeFactory(normalizeSize);
