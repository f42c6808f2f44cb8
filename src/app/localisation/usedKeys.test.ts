import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import english from '@/translations/en';

type Texts = { [key: string]: string | Texts };

const keysOf = (texts: Texts): string[] =>
  Object.entries(texts).flatMap(([key, text]) =>
    typeof text === 'string' ? [key] : keysOf(text).map((path) => `${key}.${path}`),
  );

const keys = Object.entries(english).flatMap(([namespace, texts]) =>
  keysOf(texts).map((path) => `${namespace}:${path}`),
);
const known = new Set(keys);

const isGroup = (name: string): boolean => keys.some((other) => other.startsWith(`${name}.`));

const SOURCES = join(__dirname, '../..');
const namespaces = Object.keys(english).join('|');
/**
 * A quoted key; one that goes on with a value (`…${`) is known by its beginning, and `TEXTS` names a group. "about:blank"
 * and its like are a browser's.
 */
const KEY = new RegExp(`(TEXTS = )?['"\`](?!about:(?:blank|srcdoc))((?:${namespaces}):[\\w.:-]+)(['"\`]|\\$\\{)`, 'g');

const misspelt = (source: string): string[] =>
  [...source.matchAll(KEY)].flatMap(([, asGroup, key = '', end]) => {
    const [namespace, ...path] = key.split(':');
    const name = `${namespace}:${path.join('.')}`;
    if (asGroup) return isGroup(name) ? [] : [key];
    const isKnown = end === '${' ? keys.some((other) => other.startsWith(name)) : known.has(name);
    return isKnown ? [] : [key];
  });

test('finds what is misspelt', () => {
  const source = "t('message:cancel'); t(`message:canzel`); t(`message:error.${code}`); t(`message:errors.${code}`)";
  expect(misspelt(source)).toEqual(['message:canzel', 'message:errors.']);
  expect(misspelt("const TEXTS = 'message:error'; const TEXTS = 'message:eror'")).toEqual(['message:eror']);
});

/** The compiler knows the keys that go through `t`; this also sees those that travel as plain text. */
test('every key in the code has an English text', () => {
  const files = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' }).filter(
    (file) => /\.tsx?$/.test(file) && !/^translations|\.test\./.test(file),
  );
  const found = files.flatMap((file) =>
    misspelt(readFileSync(join(SOURCES, file), 'utf8')).map((key) => `${file}: ${key}`),
  );
  expect(found).toEqual([]);
});
