import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import brand from '@brand/app.json';
import { Platform } from 'react-native';

const TEXT_FILE = /(\.(xml|kt|java|gradle|properties|plist|entitlements|swift|pbxproj)|Podfile)$/;

/**
 * Makes this system's native project in a temporary copy, for the brand with some changes. Returns a reader of its
 * files, each named by the end of its path.
 */
export const prebuild = (changes: Partial<typeof brand>): ((name: string) => string) => {
  const copy = mkdtempSync(path.join(os.tmpdir(), 'native-project-'));
  try {
    for (const name of ['app.config.ts', 'package.json', 'brands', 'phones']) {
      cpSync(name, path.join(copy, name), { recursive: true });
    }
    symlinkSync(path.resolve('node_modules'), path.join(copy, 'node_modules'), 'junction');
    writeFileSync(
      path.join(copy, 'brands', process.env.BRAND || 'demo', 'app.json'),
      JSON.stringify({ ...brand, ...changes }),
    );
    execFileSync(
      process.execPath,
      ['node_modules/expo/bin/cli', 'prebuild', '--no-install', `--platform=${Platform.OS}`],
      {
        cwd: copy,
        env: {
          ...process.env,
          EXPO_OFFLINE: '1',
          EXPO_NO_TELEMETRY: '1',
          EXPO_PUBLIC_BUGSNAG_API_KEY: '',
          EXPO_PUBLIC_PUBLIC_HOST: '',
          CI: '1',
        },
        stdio: 'pipe',
      },
    );
    const project = path.join(copy, Platform.OS);
    const files = readdirSync(project, { recursive: true, encoding: 'utf8' })
      .filter((file) => TEXT_FILE.test(file))
      .map((file) => ({
        file: [Platform.OS, ...file.split(path.sep)].join('/'),
        text: readFileSync(path.join(project, file), 'utf8'),
      }));
    return (name) => {
      const found = files.find(({ file }) => file.endsWith(name));
      if (!found) throw new Error(`The native project has no ${name}`);
      return found.text;
    };
  } finally {
    rmSync(copy, { recursive: true });
  }
};
