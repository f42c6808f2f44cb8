import { DEFAULT_LANGUAGE, toServerLanguage } from '@/app/localisation/languageTags';
import { isRightToLeft, translationInto } from '@/app/localisation/texts';

import { calculateDuration } from './calculateDuration';

interface Options {
  isUpperCase?: boolean;
  omitSeconds?: boolean;
  /** The language of the units' words. */
  locale?: string;
}

/** Each unit with the letter that stands for it in most languages. */
const UNITS = [
  ['days', 'd'],
  ['hours', 'h'],
  ['minutes', 'm'],
  ['seconds', 's'],
] as const;

/** "h" for "h", "m" for "min", but "sa" for "sa": other letters may be half a word or mean something else. */
const signOf = (letter: (typeof UNITS)[number][1], locale: string): string => {
  const { t } = translationInto(toServerLanguage(locale) === 'he' ? DEFAULT_LANGUAGE : locale);
  const word = t(`duration:${letter}`);
  return word.startsWith(letter) ? letter : word;
};

/** "1h 2m": at most three units of a long duration, two of a shorter one. */
export const convertSeconds = (
  seconds: number,
  { isUpperCase = false, omitSeconds = false, locale = DEFAULT_LANGUAGE }: Options = {},
): string => {
  const duration = calculateDuration(seconds);
  const parts = UNITS.flatMap(([unit, letter]) => {
    const count = duration[unit];
    if (count === undefined || (omitSeconds && unit === 'seconds')) return [];
    const sign = signOf(letter, locale);
    return `${count}${isUpperCase ? sign.toUpperCase() : sign}`;
  });
  // Blanks would turn the order of the parts round among right-to-left words.
  return parts.slice(0, parts.length > 3 ? 3 : 2).join(isRightToLeft(locale) ? '' : ' ');
};
