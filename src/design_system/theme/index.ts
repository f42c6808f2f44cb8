export { THEME_DARK, THEME_LIGHT } from './colorThemes';
export { THEME_CORE } from './coreTheme';
export { DEFAULT_THEME } from './defaultTheme';
export { DesignSystemProvider } from './DesignSystemProvider';
export { legibleOn } from './legibleOn';
export { themeFactory } from './themeFactory';
export { useTheme } from './useTheme';
export { SCREEN_COLUMN } from './screenColumn';
