import { DEFAULT_LANGUAGE } from '@/app/localisation/languageTags';
import { translationInto } from '@/app/localisation/texts';

/** The texts of labels whose caller gives no translation. */
export const inEnglish = translationInto(DEFAULT_LANGUAGE).t;
