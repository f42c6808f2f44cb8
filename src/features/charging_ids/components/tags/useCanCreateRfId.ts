import { useTranslation } from '@/app/localisation/useTranslation';
import { useProfileStatuses } from '@/features/profile/data/useProfileStatuses';

import { cannotCreateRfIdKey } from '../../data/cannotCreateRfIdKey';

/** Why the user may add no card; nothing when they may. */
export const useCanCreateRfId = (): string | undefined => {
  const { t } = useTranslation();
  const statuses = useProfileStatuses();
  const key = cannotCreateRfIdKey(statuses.profileFields?.flags, statuses);
  return key && t(key);
};
