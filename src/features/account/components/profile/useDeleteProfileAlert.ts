import { getResponseErrorMessage, isMessageNonEmpty } from '@/app/cache/getResponseErrorMessage';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useLastingWork } from '@/app/state/useLastingWork';
import { userStay } from '@/app/state/userStay';
import { useToast } from '@/design_system';
import { useDeleteProfileMutation } from '@/features/profile/data/ProfileEndpoints';
import { showAlert } from '@/platform/dialogs/showAlert';

/** Removes the account for good, after a question. */
export const useDeleteProfileAlert = () => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const [deleteProfile, { reset }] = useDeleteProfileMutation();
  const { alone, isRunning } = useLastingWork('remove account');

  const remove = async () => {
    const refuse = userStay.forThisUser(showErrorToast);
    const { error } = await deleteProfile();
    if (!error) return;
    const message = getResponseErrorMessage(error)?.message;
    refuse(isMessageNonEmpty(message) ? message : t('profile:remove.failed'));
    reset();
  };
  const openDeleteAccountAlert = () =>
    showAlert(t('profile:remove.header'), t('profile:remove.text'), [
      { text: t('profile:remove.ok'), style: 'destructive', onPress: () => void alone(remove) },
      { text: t('profile:remove.cancel'), style: 'cancel' },
    ]);

  return { isProfileDeleteLoading: isRunning, openDeleteAccountAlert };
};
