import type { LanguageTag } from '@/backend_client';
import type { RoadBackend } from './startBackend';

/** Has the operator offer this language. An account's own language counts before the one that the app has stored. */
export const speak = async (backend: RoadBackend, language: LanguageTag, driver?: string): Promise<void> => {
  for (const country of ['DE', 'GB'])
    await backend.changeOperator(country, { global: { translations: { enabledLanguages: [language] } } });
  if (driver) await backend.changeUser(driver, { profile: { locale: language } });
};
