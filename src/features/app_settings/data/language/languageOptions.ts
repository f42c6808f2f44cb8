import type { GlobalSettings, LanguageTag } from '@/backend_client';

import { offeredLanguages } from './languagesLabels';

const IS_WHOLE_TAG = /^[a-z]{2}-[A-Z]{2}$/;

/** The backend may name a language alone: "sv" is the app's "sv-SE". What the app doesn't know stays as it came. */
export const mapLocale = (locale: LanguageTag): LanguageTag => {
  if (IS_WHOLE_TAG.test(locale) || locale.includes('demo')) return locale;
  return offeredLanguages.find((tag) => tag.startsWith(locale)) ?? locale;
};

/** The operator's languages as the app offers them: those that it knows, in its own order. */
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
