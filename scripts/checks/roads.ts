import { readReport } from './readReport';
import type { Check } from './Check';

interface PlaywrightReport {
  stats: { expected: number; unexpected: number; flaky: number };
}

export const roads: Check = () =>
  readReport<PlaywrightReport>(
    (file) => ({
      program: 'playwright',
      // A busy machine may slow down a step for longer than a road waits.
      args: ['test', '--config=e2e', '--retries=1', '--reporter=line,json'],
      environment: { PLAYWRIGHT_JSON_OUTPUT_NAME: file },
    }),
    ({ stats: { expected, flaky, unexpected } }) => ({ passed: expected + flaky, repeated: flaky, failed: unexpected }),
  );
