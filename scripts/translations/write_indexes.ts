/*
 * Writes the indexes made from registrations.json over those in src/translations. A new tag's
 * folder must exist already, as `writeFileSync` creates none.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { bundleIndexes, type Registrations } from './bundleIndexes';

const TEXTS = join(__dirname, '../../src/translations');

const registrations = JSON.parse(readFileSync(join(TEXTS, 'registrations.json'), 'utf8')) as Registrations;
for (const [path, source] of bundleIndexes(registrations)) writeFileSync(join(TEXTS, path), source);
