import { readReport } from './readReport';
import type { Check } from './Check';

interface PlaywrightReport {
  stats: { expected: number; unexpected: number; flaky: number };
}

export const roads: Check = () =>
  readReport<PlaywrightReport>(
    (file) => ({
      program: 'playwright',
      args: ['test', '--config=e2e', '--reporter=line,json'],
      environment: { PLAYWRIGHT_JSON_OUTPUT_NAME: file },
    }),
    ({ stats }) => ({ passed: stats.expected, failed: stats.unexpected + stats.flaky }),
  );
