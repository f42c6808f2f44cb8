import { readFileSync } from 'node:fs';
import path from 'node:path';

/** The scripts that a browser loads before it shows anything. The code that later screens share isn't among them. */
export const startScripts = (webRoot: string): string[] => {
  const html = readFileSync(path.join(webRoot, 'index.html'), 'utf8');
  return [...html.matchAll(/<script src="([^"]+)"/g)]
    .map(([, address = '']) => path.join(webRoot, address))
    .filter((file) => !path.basename(file).startsWith('__common-'));
};
