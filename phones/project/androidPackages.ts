import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { dependencies } from '../../package.json';

/** The packages with an Android part. Each is a function that reads one of its files; a missing file is empty. */
export const androidPackages = Object.keys(dependencies)
  .map((name) => path.join('node_modules', name, 'android'))
  .filter((folder) => existsSync(folder))
  .map((folder) => (name: string): string => {
    const file = path.join(folder, name);
    return existsSync(file) ? readFileSync(file, 'utf8') : '';
  });
