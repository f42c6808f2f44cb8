import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import path from 'node:path';
import { contentHash } from './contentHash';
import { runProgram } from './runProgram';

const SOURCES = [
  'index.ts',
  'src',
  'brands',
  'public',
  '.env',
  '.env.local',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];
// What runs on this machine is for trying and testing: it has the playground and the error debug mode.
process.env.EXPO_PUBLIC_ENVIRONMENT ??= 'qa';

const BUILDS = path.resolve('dist/browser');
const DAY = 24 * 60 * 60 * 1000;

const settings = () =>
  Object.entries(process.env)
    .filter(([name]) => name === 'BRAND' || name.startsWith('EXPO_PUBLIC_'))
    .map(([name, value]) => `${name}=${value}`)
    .sort();

/** The app starts without the code that later screens share; `src/platform/later_code` waits for it. */
const startBeforeSharedCode = (folder: string) => {
  const page = path.join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  writeFileSync(page, html.replace(/(<script src="[^"]*\/__common-.*?<\/script>)(<script .*<\/script>)/, '$2$1'));
};

/** Each state of the sources has a folder of its own: another build never pulls the files from under an open page. */
const removeOldBuilds = () => {
  for (const name of readdirSync(BUILDS)) {
    const folder = path.join(BUILDS, name);
    if (Date.now() - statSync(folder).mtimeMs > DAY) rmSync(folder, { recursive: true, force: true });
  }
};

/** Builds the app for the browser unless that has been done for these very sources; gives the folder. */
export const buildForBrowser = async (): Promise<string> => {
  const folder = path.join(BUILDS, contentHash(SOURCES, settings()));
  if (existsSync(folder)) {
    utimesSync(folder, new Date(), new Date());
    return folder;
  }
  console.log('Building the app for the browser …');
  mkdirSync(BUILDS, { recursive: true });
  removeOldBuilds();
  const unfinished = `${folder}.${process.pid}`;
  const { succeeded, output } = await runProgram('expo', ['export', '--platform', 'web', '--output-dir', unfinished], {
    environment: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  if (!succeeded) {
    rmSync(unfinished, { recursive: true, force: true });
    throw new Error(`The browser build failed:\n${output}`);
  }
  startBeforeSharedCode(unfinished);
  // Somebody else may have built the same meanwhile.
  if (existsSync(folder)) rmSync(unfinished, { recursive: true, force: true });
  else renameSync(unfinished, folder);
  return folder;
};
