import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { runProgram } from '../runProgram';
import type { Outcome } from './Check';

interface Program {
  program: string;
  args: string[];
  environment?: Record<string, string>;
}

/** Runs a test runner that writes a report to a file, and counts by it. A run that failed never counts as clean. */
export const readReport = async <Report>(
  programFor: (file: string) => Program,
  count: (report: Report) => Omit<Outcome, 'output'>,
): Promise<Outcome> => {
  const folder = mkdtempSync(path.join(os.tmpdir(), 'report-'));
  const file = path.join(folder, 'report.json');
  const { program, args, environment } = programFor(file);
  const { succeeded, output } = await runProgram(program, args, { environment });
  let counts = { passed: 0, failed: 0 };
  try {
    counts = count(JSON.parse(readFileSync(file, 'utf8')) as Report);
  } catch {
    // The runner broke before it could write a report; its output tells why.
  }
  rmSync(folder, { recursive: true });
  return {
    ...counts,
    failed: succeeded ? counts.failed : Math.max(counts.failed, 1),
    output: output.replace(/^(PASS|\[\d+\/\d+\]) .*\n/gm, ''),
  };
};
