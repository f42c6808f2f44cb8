import { existsSync, mkdirSync, readdirSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import path from 'node:path';
import { contentHash } from './contentHash';
import { exportForBrowser } from './exportForBrowser';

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
// It speaks with the backend that serves it, whichever one `.env` names to phones.
process.env.EXPO_PUBLIC_BACKEND_URL ??= '';

const BUILDS = path.resolve('dist/browser');
const DAY = 24 * 60 * 60 * 1000;

const settings = () =>
  Object.entries(process.env)
    .filter(([name]) => /^(BRAND|EXPO_NO_DOTENV|EXPO_PUBLIC_.*)$/.test(name))
    .map(([name, value]) => `${name}=${value}`)
    .sort();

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
  console.log('Building the app for the browser: half a minute, the first time more …');
  mkdirSync(BUILDS, { recursive: true });
  removeOldBuilds();
  const unfinished = `${folder}.${process.pid}`;
  const begun = Date.now();
  const signOfLife = setInterval(
    () => console.log(`… still building, for ${Math.round((Date.now() - begun) / 1000)} s`),
    30_000,
  );
  await exportForBrowser(unfinished).finally(() => clearInterval(signOfLife));
  // Somebody else may have built the same meanwhile.
  if (existsSync(folder)) rmSync(unfinished, { recursive: true, force: true });
  else renameSync(unfinished, folder);
  return folder;
};
