import { readdirSync } from 'node:fs';
import path from 'node:path';

/** Loads all files of the folder, in alphabetical order, so that nobody has to keep a list of them. */
export const loadFolder = (name: 'fakes' | 'steps'): void => {
  const folder = path.join(__dirname, '..', name);
  for (const file of readdirSync(folder).sort()) require(path.join(folder, file));
};
