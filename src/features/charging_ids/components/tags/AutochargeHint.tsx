import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { Typography } from '@/design_system';
import { selectUserLanguage } from '@/features/app_settings/data/settingsSlice';
import { useGetAutoChargeSettingsQuery } from '@/features/operator_settings/data/SettingsEndpoints';

/** How a vehicle comes into the list: in the operator's words, where it has some in the user's language. */
export const AutochargeHint = () => {
  const { t } = useTranslation();
  const language = useAppSelector(selectUserLanguage);
  const descriptions: Partial<Record<string, string>> | undefined = useGetAutoChargeSettingsQuery().data?.description;
  return <Typography type="bodySmall">{descriptions?.[language] || t('rfids:mac_address.hint')}</Typography>;
};
