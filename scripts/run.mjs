// Runs the script beside it that the first argument names, once the project's packages are installed.
// Plain JavaScript without packages: on a fresh clone there are none.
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
