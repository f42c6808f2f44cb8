import type { Theme } from '../types/Theme';
import { THEME_LIGHT } from './colorThemes';
import { THEME_CORE } from './coreTheme';

/** The design's own values, not yet fitted to a device. */
export const DEFAULT_THEME: Theme = { ...THEME_CORE, ...THEME_LIGHT };
