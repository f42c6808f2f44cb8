import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { buildForBrowser } from '../scripts/buildForBrowser';
import { runProgram } from '../scripts/runProgram';

/** Builds a page of this folder with the app's own tools, inside the app's own start page; returns the folder. */
export const buildPage = async (name: string): Promise<string> => {
  const webRoot = await buildForBrowser();
  const folder = mkdtempSync(path.join(os.tmpdir(), `${name}-`));
  const { succeeded, output } = await runProgram(
    'expo',
    [
      'export:embed',
      '--platform=web',
      `--entry-file=bench/${name}.tsx`,
      '--dev=false',
      '--minify=true',
      `--bundle-output=${path.join(folder, 'page.js')}`,
    ],
    { environment: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' } },
  );
  if (!succeeded) throw new Error(`The page ${name} can't be built:\n${output}`);
  const html = readFileSync(path.join(webRoot, 'index.html'), 'utf8');
  writeFileSync(
    path.join(folder, 'index.html'),
    html.replace(/<script src=.*<\/script>/, '<script src="/page.js" defer></script>'),
  );
  return folder;
};
