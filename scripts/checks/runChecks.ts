import type { Check, Outcome } from './Check';

const seconds = (since: number): string => `${((Date.now() - since) / 1000).toFixed(0)} s`;

const show = (name: string, { passed, failed, repeated, output }: Outcome, begin: number): void => {
  const atSecondTry = repeated ? ` (${repeated} at the second try)` : '';
  const counts = passed + failed > 1 ? `${passed} passed${atSecondTry}${failed ? `, ${failed} failed` : ''}, ` : '';
  console.log(`${failed ? '✗' : '✓'} ${name.padEnd(28)} ${counts}${seconds(begin)}`);
  if (failed || repeated) console.log(`\n${output.trim()}\n`);
};

/** Runs lanes side by side, the checks of a lane in turn; ends the process with their result. */
export const runChecks = async (lanes: Record<string, Check>[]): Promise<void> => {
  const total = { passed: 0, failed: 0 };
  const runLane = async (lane: Record<string, Check>) => {
    for (const [name, check] of Object.entries(lane)) {
      const begin = Date.now();
      const outcome = await check();
      total.passed += outcome.passed;
      total.failed += outcome.failed;
      show(name, outcome, begin);
    }
  };
  await Promise.all(lanes.map(runLane));
  console.log(`\n${total.passed} passed, ${total.failed} failed`);
  process.exitCode = total.failed === 0 && total.passed > 0 ? 0 : 1;
};
