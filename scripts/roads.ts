import { runProgram } from './runProgram';

// Takes all arguments of `playwright test`: `npm run roads -- opening --headed`.
const start = async () => {
  const args = ['test', '--config=e2e', ...process.argv.slice(2)];
  const { succeeded } = await runProgram('playwright', args, { isVisible: true });
  process.exitCode = succeeded ? 0 : 1;
};

void start();
