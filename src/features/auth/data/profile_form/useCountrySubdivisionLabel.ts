import { useTranslation } from '@/app/localisation/useTranslation';
import { useGetLocalizationQuery } from '@/features/operator_settings/data/SettingsEndpoints';

import { formatSubdivisionLabel, getCountrySubdivisionType, getSubdivisionLabel } from './subdivisionLabel';

/** "State (Bundesland)" for Germany: what the field of a profile's state is called there. */
export const useCountrySubdivisionLabel = (country: string | null | undefined): string => {
  const { t } = useTranslation();
  const { data } = useGetLocalizationQuery();
  return formatSubdivisionLabel(getSubdivisionLabel(getCountrySubdivisionType(country, data?.country_subdivisions), t));
};
