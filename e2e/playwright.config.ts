import os from 'node:os';
import path from 'node:path';
import { defineConfig } from '@playwright/test';
import { chromiumOptions } from './harness/chromiumOptions';
import { IN_BERLIN } from './harness/whereabouts';
import type { RoadOptions } from './harness/road';

// The workers read this file too, and must get the same folder.
process.env.ROADS_OUTPUT ??= path.join(os.tmpdir(), 'roads', String(process.pid));

export default defineConfig<RoadOptions>({
  testDir: 'roads',
  testMatch: '*.road.ts',
  globalSetup: './harness/prepare.ts',
  outputDir: process.env.ROADS_OUTPUT,
  fullyParallel: true,
  // Longer than usual: other checks may run beside the roads.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  forbidOnly: Boolean(process.env.CI),
  workers: '50%',
  reporter: 'list',
  use: {
    launchOptions: chromiumOptions,
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
    timezoneId: 'Europe/Berlin',
    ...IN_BERLIN,
    screenshot: 'only-on-failure',
  },
});
