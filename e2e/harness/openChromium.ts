import { type Browser, chromium } from '@playwright/test';
import { findChromium } from '../../scripts/findChromium';
import { installChromium } from '../../scripts/installChromium';
import { chromiumOptions } from './chromiumOptions';

/** The browser of the roads, for pictures and measurements. */
export const openChromium = async (): Promise<Browser> => {
  await installChromium();
  return chromium.launch({ ...chromiumOptions, executablePath: findChromium() });
};
