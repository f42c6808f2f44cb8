// Installs the project's packages if needed, then runs the script in this folder that the first argument names.
// It is plain JavaScript without packages, as a fresh clone has none.
import path from 'node:path';
import { installPackages } from './installPackages.mjs';

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`This project needs Node 20.19 or newer; this is ${process.version}.`);
  process.exit(1);
}

process.chdir(path.dirname(import.meta.dirname));
installPackages();

const [name] = process.argv.splice(2, 1);
await import('tsx');
await import(`./${name}.ts`);
