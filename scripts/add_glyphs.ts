/**
 * Takes glyphs over from the icon package, so that the app ships the drawings it uses and no others:
 *
 *   npx tsx scripts/add_glyphs.ts trash trash-light trash-fill
 *
 * A name is a file of `@phosphor-icons/core/assets`. Without names, all glyphs are taken anew.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const ASSETS = join(__dirname, '../node_modules/@phosphor-icons/core/assets');
const TARGET = join(__dirname, '../src/design_system/glyphs/packagedGlyphs.json');

const pathOf = (name: string): string => {
  const weight = /-(thin|light|bold|fill)$/.exec(name)?.[1] ?? 'regular';
  const picture = readFileSync(join(ASSETS, weight, `${name}.svg`), 'utf8');
  const paths = [...picture.matchAll(/ d="([^"]+)"/g)].flatMap(([, d]) => d ?? []);
  if (paths.length === 0) throw new Error(`${name} has no path`);
  return paths.join('');
};

const known = Object.keys(JSON.parse(readFileSync(TARGET, 'utf8')) as Record<string, string>);
const names = [...new Set([...known, ...process.argv.slice(2)])].toSorted();
writeFileSync(TARGET, `${JSON.stringify(Object.fromEntries(names.map((name) => [name, pathOf(name)])), null, 2)}\n`);
console.log(`${names.length} glyphs`);
