import type { LocalizationSettings } from '@/backend_client';
import { useGetLocalizationQuery } from '@/features/account/data';

const EMPTY: LocalizationSettings = {};

/** How the operator writes dates and numbers; empty until that is known. */
export const useLocalizationSettings = (): { data: LocalizationSettings } => {
  const { data = EMPTY } = useGetLocalizationQuery();
  return { data };
};
