import { DEFAULT_LANGUAGE, toServerLanguage } from '@/app/localisation/languageTags';
import { isRightToLeft, translationInto } from '@/app/localisation/texts';

import { calculateDuration } from './calculateDuration';

interface Options {
  isUpperCase?: boolean;
  omitSeconds?: boolean;
  /** The language of the units' words. */
  locale?: string;
}

const UNITS = ['days', 'hours', 'minutes', 'seconds'] as const;

/** A unit's first letter stands for it; its whole word where another's begins alike, as in "2sa 5sn". */
const signsIn = (locale: string): string[] => {
  const { t } = translationInto(toServerLanguage(locale) === 'he' ? DEFAULT_LANGUAGE : locale);
  const words = [t('duration:d'), t('duration:h'), t('duration:m'), t('duration:s')];
  return words.map((word) => {
    const letter = word.slice(0, 1);
    return words.filter((other) => other.startsWith(letter)).length > 1 ? word : letter;
  });
};

/** "1h 2m": at most three units of a long duration, two of a shorter one. */
export const convertSeconds = (
  seconds: number,
  { isUpperCase = false, omitSeconds = false, locale = DEFAULT_LANGUAGE }: Options = {},
): string => {
  const duration = calculateDuration(seconds);
  const signs = signsIn(locale);
  const parts = UNITS.flatMap((unit, index) => {
    const count = duration[unit];
    if (count === undefined || (omitSeconds && unit === 'seconds')) return [];
    const sign = signs[index] ?? '';
    return `${count}${isUpperCase ? sign.toUpperCase() : sign}`;
  });
  // Blanks would turn the order of the parts round among right-to-left words.
  return parts.slice(0, parts.length > 3 ? 3 : 2).join(isRightToLeft(locale) ? '' : ' ');
};
