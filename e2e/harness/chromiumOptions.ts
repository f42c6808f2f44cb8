import type { LaunchOptions } from '@playwright/test';
import { findChromium } from '../../scripts/findChromium';

/** Chromium as roads need it: silent, knowing no host but this machine, drawing maps without a graphics card. */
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
