import { DEFAULT_LANGUAGE, lookUpOrder } from '@/app/localisation/languageTags';

/** For each tag, the file that serves each of its namespaces: `registrations.de.units` is "bs/units". */
export type Registrations = Record<string, Record<string, string>>;

const NOTICE =
  '// Written by scripts/translations/write_indexes.ts: edit the texts or registrations.json, then run it.\n';

const quoted = (name: string): string => (/^\w+$/.test(name) ? name : `'${name}'`);

const camelCase = (namespace: string): string =>
  namespace.replaceAll(/[-_](\w)/g, (_, letter: string) => letter.toUpperCase());

/**
 * Whether the tag needs no import of its own for this file, as the next tag in its look-up order has the same one.
 * Importing it twice would move it from its language's chunk to the one that is always loaded.
 */
const isFoundAnyway = (registrations: Registrations, tag: string, namespace: string): boolean => {
  const next = lookUpOrder(tag)
    .slice(1)
    .find((other) => registrations[other]?.[namespace]);
  return next !== undefined && registrations[next]?.[namespace] === registrations[tag]?.[namespace];
};

/** The default language's texts give the keys their types. Other texts have none, which keeps the type checker fast. */
const indexOf = (registrations: Registrations, tag: string): string => {
  const bundles = Object.entries(registrations[tag] ?? {})
    .filter(([namespace]) => !isFoundAnyway(registrations, tag, namespace))
    .map(([namespace, file]) => ({ namespace, path: `../${file}.json`.replace(`../${tag}/`, './') }));

  if (tag !== DEFAULT_LANGUAGE) {
    const members = bundles.map(({ namespace, path }) => `  ${quoted(namespace)}: require('${path}'),\n`);
    return `${NOTICE}export default {\n${members.join('')}};\n`;
  }
  const imports = bundles.map(({ namespace, path }) => `import ${camelCase(namespace)} from '${path}';\n`);
  const members = bundles.map(({ namespace }) => {
    const name = camelCase(namespace);
    return name === namespace ? `  ${name},\n` : `  ${quoted(namespace)}: ${name},\n`;
  });
  return `${NOTICE}${imports.join('')}\nexport default {\n${members.join('')}};\n`;
};

const tableOf = (tags: string[]): string => {
  const rows = tags.map((tag) => `  ${quoted(tag)}: () => import('./${tag}'),\n`);
  return `${NOTICE}
/** Each language is a chunk of its own, evaluated when it is chosen. */
export const languages: Readonly<Record<string, () => Promise<{ default: Record<string, object> }>>> = {
${rows.join('')}};\n`;
};

/** The generated index files, by their path under src/translations. */
export const bundleIndexes = (registrations: Registrations): Map<string, string> => {
  const tags = Object.keys(registrations);
  return new Map([
    ['languages.ts', tableOf(tags.filter((tag) => tag !== DEFAULT_LANGUAGE))],
    ...tags.map((tag): [string, string] => [`${tag}/index.ts`, indexOf(registrations, tag)]),
  ]);
};
