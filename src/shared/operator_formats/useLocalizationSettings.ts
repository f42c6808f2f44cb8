import { keptAnswer } from '@/app/cache/keptAnswer';
import type { LocalizationSettings } from '@/backend_client';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';

const EMPTY: LocalizationSettings = {};
const useLocalization = keptAnswer(SettingsEndpoints.endpoints.getLocalization);

/** How the operator writes dates and numbers; an empty record until the settings are known. */
export const useLocalizationSettings = (): { data: LocalizationSettings } => {
  const data = useLocalization() ?? EMPTY;
  return { data };
};
