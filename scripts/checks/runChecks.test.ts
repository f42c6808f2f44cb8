import { readReport } from './readReport';
import { runChecks } from './runChecks';

let lines: string[];
beforeEach(() => {
  lines = [];
  jest.spyOn(console, 'log').mockImplementation((line: string) => void lines.push(line));
});
afterEach(() => {
  process.exitCode = undefined;
  jest.restoreAllMocks();
});

const outcome = (passed: number, failed: number, repeated?: number) => async () => ({
  passed,
  failed,
  repeated,
  output: 'what went wrong',
});

test.each([
  ['all pass', [outcome(1, 0), outcome(5, 0)], 0, '6 passed, 0 failed'],
  ['one of many fails', [outcome(1, 0), outcome(5, 1)], 1, '6 passed, 1 failed'],
  ['one passes at the second try', [outcome(5, 0, 1)], 0, '5 passed, 0 failed'],
  ['nothing ran', [outcome(0, 0)], 1, '0 passed, 0 failed'],
])('%s', async (name, checks, exitCode, total) => {
  await runChecks(checks.map((check, index) => ({ [index]: check })));
  expect(process.exitCode).toBe(exitCode);
  expect(lines.at(-1)?.trim()).toBe(total);
  expect(lines.some((line) => line.includes('what went wrong'))).toBe(/fails|second/.test(name));
});

test.each([
  ['breaks before it reports', 'process.exit(1)', { passed: 0, failed: 1 }],
  ['fails after a clean report', 'report({ passed: 3, failed: 0 }); process.exitCode = 1', { passed: 3, failed: 1 }],
  ['reports failures', 'report({ passed: 3, failed: 2 }); process.exitCode = 1', { passed: 3, failed: 2 }],
])('a test runner that %s counts as failed', async (_, script, counts) => {
  const result = await readReport<{ passed: number; failed: number }>(
    (file) => ({
      program: process.execPath,
      args: [
        '-e',
        `const report = (counts) => fs.writeFileSync(${JSON.stringify(file)}, JSON.stringify(counts)); ${script}`,
      ],
    }),
    (report) => report,
  );
  expect(result).toMatchObject(counts);
});
