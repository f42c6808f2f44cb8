import { DEFAULT_LANGUAGE } from '@/app/localisation/languageTags';
import { translationInto } from '@/app/localisation/texts';

/** For labels that are asked for without texts. */
export const inEnglish = translationInto(DEFAULT_LANGUAGE).t;
