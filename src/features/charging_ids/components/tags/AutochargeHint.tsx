import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { Typography } from '@/design_system';
import { useGetAutoChargeSettingsQuery } from '@/features/account/data/settings/SettingsEndpoints';
import { selectUserLanguage } from '@/features/account/data/settingsSlice';

/** How a vehicle comes into the list: in the operator's words, where it has some in the user's language. */
export const AutochargeHint = () => {
  const { t } = useTranslation();
  const language = useAppSelector(selectUserLanguage);
  const descriptions: Partial<Record<string, string>> | undefined = useGetAutoChargeSettingsQuery().data?.description;
  return <Typography type="bodySmall">{descriptions?.[language] || t('rfids:mac_address.hint')}</Typography>;
};
