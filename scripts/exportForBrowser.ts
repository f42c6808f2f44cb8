import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { runProgram } from './runProgram';

/** Lets the app start without the code that later screens share; `src/platform/later_code` waits for that code. */
const startBeforeSharedCode = (folder: string) => {
  const page = path.join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  writeFileSync(page, html.replace(/(<script src="[^"]*\/__common-.*?<\/script>)(<script .*<\/script>)/, '$2$1'));
};

/** Writes the browser app into this folder, and deletes what was there. */
export const exportForBrowser = async (folder: string): Promise<void> => {
  const { succeeded, output } = await runProgram('expo', ['export', '--platform', 'web', '--output-dir', folder], {
    environment: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  if (!succeeded) {
    rmSync(folder, { recursive: true, force: true });
    throw new Error(`The browser build failed:\n${output}`);
  }
  startBeforeSharedCode(folder);
};
