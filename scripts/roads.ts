import { runProgram } from './runProgram';

// `npm run roads -- opening --headed`: whatever Playwright's own command takes.
const start = async () => {
  const args = ['test', '--config=e2e', ...process.argv.slice(2)];
  const { succeeded } = await runProgram('playwright', args, { isVisible: true });
  process.exitCode = succeeded ? 0 : 1;
};

void start();
