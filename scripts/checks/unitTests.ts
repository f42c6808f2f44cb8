import { readReport } from './readReport';
import type { Check } from './Check';

interface JestReport {
  numPassedTests: number;
  numFailedTests: number;
  /** Test files that failed before their first test. */
  numRuntimeErrorTestSuites: number;
}

export const unitTests =
  (...args: string[]): Check =>
  () =>
    readReport<JestReport>(
      (file) => ({ program: 'jest', args: ['--maxWorkers=50%', '--json', `--outputFile=${file}`, ...args] }),
      ({ numPassedTests, numFailedTests, numRuntimeErrorTestSuites }) => ({
        passed: numPassedTests,
        failed: numFailedTests + numRuntimeErrorTestSuites,
      }),
    );
