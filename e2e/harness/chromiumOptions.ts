import type { LaunchOptions } from '@playwright/test';
import { findChromium } from '../../scripts/findChromium';

/** A Chromium without sound that reaches only this machine, and draws maps without a graphics card. */
export const chromiumOptions: LaunchOptions = {
  executablePath: findChromium(),
  args: [
    '--no-first-run',
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    '--disable-quic',
    '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost',
    '--enable-unsafe-swiftshader',
  ],
};
