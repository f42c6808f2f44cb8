/*
 * Checks how durations are cut to a few units, and that the units' words work in each language the
 * app has. A language's texts have to be loaded before `convertSeconds` is asked for it, since
 * that reads them synchronously.
 */
import { loadTexts } from '@/app/localisation/texts';
import { languages } from '@/translations/languages';

import { convertSeconds } from './convertSeconds';

const DAY = 86_400;

// All four units give three parts, fewer give two: 3725 is 1h 2m 5s and loses its seconds. With
// seconds omitted, 45 has nothing left to show.
test.each([
  [0, {}, '0s'],
  [-5, {}, '0s'],
  [0.5, {}, '0s'],
  [59, {}, '59s'],
  [303, {}, '5m 3s'],
  [3600, {}, '1h'],
  [3601, {}, '1h 1s'],
  [3725.9, {}, '1h 2m'],
  [DAY + 5, {}, '1d 5s'],
  [DAY + 3661, {}, '1d 1h 1m'],
  [40 * DAY, {}, '40d'],
  [3725, { isUpperCase: true }, '1H 2M'],
  [3725, { omitSeconds: true }, '1h 2m'],
  [45, { omitSeconds: true }, ''],
])('%d seconds with %j', (seconds, options, text) => {
  expect(convertSeconds(seconds, options)).toBe(text);
});

test('each language tells every count and unit apart', async () => {
  const tags = ['en', ...Object.keys(languages)];
  // English and the listed languages together; a new language changes this number.
  expect(tags).toHaveLength(88);
  for (const locale of tags) {
    await loadTexts(locale);
    // The counts 1, 2 and 5 would bring out differing plural forms. Without its count, a unit must
    // leave one sign, and the four signs must differ.
    const units = [DAY, 3600, 60, 1].map((unit) => [1, 2, 5].map((count) => convertSeconds(count * unit, { locale })));
    const signs = units.map((texts) => new Set(texts.map((text) => text.replace(/^[125]/, ''))));
    expect([locale, signs.map(({ size }) => size)]).toEqual([locale, [1, 1, 1, 1]]);
    expect([locale, new Set(signs.flatMap((sign) => [...sign]).filter(Boolean)).size]).toEqual([locale, 4]);
    expect(units.flat().every((text) => /^[125]\D/.test(text))).toBe(true);
  }
});

// Hebrew gets the English letters, and right-to-left texts have no blanks between the parts.
test.each([
  ['ja', '1時間 2分'],
  ['zh-CN', '1小时 2分钟'],
  ['de-x-pelumo', '1h 2m'],
  ['sv-SE-x-kyv', '1tim 2m'],
  ['tr-TR', '1sa 2dk'],
  ['ar', '1س2د'],
  ['he-x-sulvar', '1h2m'],
])('an hour and two minutes in %s', async (locale, text) => {
  await loadTexts(locale);
  expect(convertSeconds(3725, { locale })).toBe(text);
});

// These words don't begin with "s", so they are written whole.
test.each([
  ['hu', '13mp'],
  ['el', '13δευτ'],
])('seconds in %s can’t be taken for minutes or a digit', async (locale, text) => {
  await loadTexts(locale);
  expect(convertSeconds(13, { locale })).toBe(text);
});
