// What the phones' engine lacks; libraries must do without it too. Jest's own matchers live outside of this realm.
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
