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
// A build that runs on this machine is for trying and testing, so it has the playground and the error debug mode.
process.env.EXPO_PUBLIC_ENVIRONMENT ??= 'qa';
// This build speaks with the backend that serves it, whatever `.env` says for phones.
process.env.EXPO_PUBLIC_BACKEND_URL ??= '';

const BUILDS = path.resolve('dist/browser');
const DAY = 24 * 60 * 60 * 1000;

const settings = () =>
  Object.entries(process.env)
    .filter(([name]) => /^(BRAND|EXPO_NO_DOTENV|EXPO_PUBLIC_.*)$/.test(name))
    .map(([name, value]) => `${name}=${value}`)
    .sort();

/** Each state of the sources has a folder of its own, so that a new build doesn't delete the files of an open page. */
const removeOldBuilds = () => {
  for (const name of readdirSync(BUILDS)) {
    const folder = path.join(BUILDS, name);
    if (Date.now() - statSync(folder).mtimeMs > DAY) rmSync(folder, { recursive: true, force: true });
  }
};

/** Builds the app for the browser, unless there is a build of these very sources; returns the folder. */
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
  // Another process may have made the same build meanwhile.
  if (existsSync(folder)) rmSync(unfinished, { recursive: true, force: true });
  else renameSync(unfinished, folder);
  return folder;
};
