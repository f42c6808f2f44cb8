import { keptAnswer } from '@/app/cache/keptAnswer';
import { SettingsEndpoints } from '@/features/operator_settings/data/SettingsEndpoints';

export const useCurrencies = keptAnswer(SettingsEndpoints.endpoints.getCurrency);
