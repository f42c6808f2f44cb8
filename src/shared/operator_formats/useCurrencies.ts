import { keptAnswer } from '@/app/cache/keptAnswer';
import { SettingsEndpoints } from '@/features/account/data/settings/SettingsEndpoints';

export const useCurrencies = keptAnswer(SettingsEndpoints.endpoints.getCurrency);
