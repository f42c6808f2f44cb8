import { runProgram } from '../runProgram';
import type { Check } from './Check';

/** A check that counts as one test, which passes when the program succeeds. */
export const programCheck =
  (program: string, ...args: string[]): Check =>
  async () => {
    const { succeeded, output } = await runProgram(program, args);
    return { passed: succeeded ? 1 : 0, failed: succeeded ? 0 : 1, output };
  };
