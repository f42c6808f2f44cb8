/*
 * Compares the committed translation indexes with what `bundleIndexes` makes of
 * registrations.json, and looks for text files that no registration names.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import registrations from '@/translations/registrations.json';

import { bundleIndexes } from './bundleIndexes';

const TEXTS = join(__dirname, '../../src/translations');

test('the indexes are those of the registrations; if not, run write_indexes.ts', () => {
  const written = bundleIndexes(registrations);
  // Reads just the paths that the generator returns; a missing file throws and so fails the test.
  const found = new Map([...written.keys()].map((path) => [path, readFileSync(join(TEXTS, path), 'utf8')]));
  expect(found).toEqual(written);
});

test('every file of texts is registered', () => {
  // Brings the files into the form that registrations use: `units.json` in the folder `de` becomes
  // `de/units`.
  const files = readdirSync(TEXTS, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .flatMap(({ name }) => readdirSync(join(TEXTS, name)).map((file) => `${name}/${file}`))
    .filter((file) => file.endsWith('.json'))
    .map((file) => file.replace('.json', ''));
  const registered = new Set(Object.values(registrations).flatMap((files) => Object.values(files)));
  expect(files.filter((file) => !registered.has(file))).toEqual([]);
});
