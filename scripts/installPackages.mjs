import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

const packagesIn = (lockFile) => JSON.parse(readFileSync(lockFile, 'utf8')).packages;

/** In the second file npm notes what it has installed. */
const isUpToDate = () => {
  if (!existsSync('node_modules/.package-lock.json')) return false;
  const installed = packagesIn('node_modules/.package-lock.json');
  return Object.entries(packagesIn('package-lock.json')).every(
    ([folder, { version, optional }]) =>
      folder === '' || installed[folder]?.version === version || (optional && !installed[folder]),
  );
};

export const installPackages = () => {
  if (isUpToDate()) return;
  const isFirstTime = !existsSync('node_modules');
  console.log(isFirstTime ? 'Installing packages: a minute or two, this once …' : 'Updating packages …');
  const { status } = spawnSync('npm', [...(isFirstTime ? ['ci'] : ['install', '--no-save']), '--loglevel=error'], {
    stdio: ['ignore', 'inherit', 'inherit'],
    shell: process.platform === 'win32',
  });
  if (status !== 0) process.exit(status ?? 1);
};
