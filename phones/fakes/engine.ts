// What the phones' JavaScript engine lacks, so that libraries must do without. Jest's own matchers still have it.
const LACKING: [object, string[]][] = [
  [Array.prototype, ['toSorted']],
  [Array, ['fromAsync']],
  [Object, ['groupBy']],
  [Map, ['groupBy']],
  [
    Intl,
    ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter', 'supportedValuesOf'],
  ],
  [globalThis, ['crypto', 'FinalizationRegistry']],
];

for (const [owner, names] of LACKING) names.forEach((name) => Reflect.deleteProperty(owner, name));

Object.assign(globalThis, { navigator: { product: 'ReactNative' } });
