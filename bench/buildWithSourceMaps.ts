import { mkdtempSync } from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { runProgram } from '../scripts/runProgram';

/** Builds for the browser, with maps that tell which source each part of a script came from; returns the folder. */
export const buildWithSourceMaps = async (): Promise<string> => {
  const folder = mkdtempSync(path.join(os.tmpdir(), 'source-maps-'));
  const { succeeded, output } = await runProgram(
    'expo',
    ['export', '--platform', 'web', '--source-maps', 'external', '--output-dir', folder],
    { environment: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' } },
  );
  if (!succeeded) throw new Error(`The browser build failed:\n${output}`);
  return folder;
};
