import type { GlobalSettings, LanguageTag } from '@/backend_client';

import { offeredLanguages } from './languagesLabels';

const IS_WHOLE_TAG = /^[a-z]{2}-[A-Z]{2}$/;

/** The backend may leave out the region: "sv" is the app's "sv-SE". A language unknown to the app stays as it came. */
export const mapLocale = (locale: LanguageTag): LanguageTag => {
  if (IS_WHOLE_TAG.test(locale) || locale.includes('demo')) return locale;
  return offeredLanguages.find((tag) => tag.startsWith(locale)) ?? locale;
};

/** The settings with only those of the operator's languages that the app knows, in the app's order. */
export const toEnabledLanguageOptions = (settings: GlobalSettings): GlobalSettings => {
  const { defaultLanguage, enabledLanguages } = settings.translations;
  const enabled = new Set<string>(enabledLanguages);
  return {
    ...settings,
    translations: {
      ...settings.translations,
      defaultLanguage: mapLocale(defaultLanguage),
      enabledLanguages: offeredLanguages.filter((tag) => enabled.has(tag)),
    },
  };
};
