import { useTranslation } from '@/app/localisation/useTranslation';
import type { TopUpPackage } from '@/backend_client';
import { useProfileStatuses } from '@/features/profile/data/useProfileStatuses';
import { showAlert } from '@/platform/dialogs/showAlert';

import { verificationNotice } from '../../data/wallet/walletRules';

/** Lets a package be chosen only by a user whose e-mail address and phone are confirmed; tells the others why not. */
export const useVerifiedChoice = (choose: (chosen: TopUpPackage) => void) => {
  const { t } = useTranslation();
  const notice = verificationNotice(useProfileStatuses());
  return (chosen: TopUpPackage): void => (notice ? showAlert('', t(notice)) : choose(chosen));
};
