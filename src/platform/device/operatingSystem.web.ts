export const operatingSystem: 'ios' | 'android' | 'web' = 'web';

export const isIOS: boolean = false;
export const isAndroid: boolean = false;

/** 600 points is the shorter side from which Android speaks of a tablet. Node has no screen. */
export const isTablet: boolean =
  typeof screen !== 'undefined' && Math.min(screen.width, screen.height) >= 600 && navigator.maxTouchPoints > 0;
