import { existsSync } from 'node:fs';
import { findChromium } from './findChromium';
import { runProgram } from './runProgram';

/** Makes sure that there is a browser for the tests: installs one where a single command does it. */
export const installChromium = async (): Promise<void> => {
  if (findChromium()) return;
  let reason = '';
  if (existsSync('/etc/debian_version') && process.getuid?.() === 0) {
    console.log('Installing Chromium …');
    const command = 'apt-get update && apt-get install -y --no-install-recommends chromium fonts-liberation';
    const { output } = await runProgram('sh', ['-c', command], { environment: { DEBIAN_FRONTEND: 'noninteractive' } });
    reason = `\n${output}`;
  }
  if (!findChromium()) throw new Error(`Install Chromium or Chrome, or name one in CHROMIUM_PATH.${reason}`);
};
