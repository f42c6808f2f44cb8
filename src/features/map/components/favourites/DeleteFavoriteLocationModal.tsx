/*
 * Asks for confirmation before a favourite is removed, sends the removal and then closes. The
 * parent owns the open state: it gives a location to open the question and clears it in onClose.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import type { LocationDetails } from '@/backend_client';
import { useToast } from '@/design_system';
import { isRefusal, useDeleteFavoriteLocationMutation } from '@/features/locations/data/favourites/FavoritesEndpoints';
import { ConfirmModal } from '@/shared/confirm/ConfirmModal';

interface Props {
  /** The question is open while a location is given. */
  location: LocationDetails | undefined;
  onClose: () => void;
}

export const DeleteFavoriteLocationModal = ({ location, onClose }: Props) => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const [deleteFavorite, { isLoading }] = useDeleteFavoriteLocationMutation();
  // The mutation resolves with an error instead of throwing, so onClose is reached after a failure
  // too. Waiting for the answer keeps the question open with its loading state; a refusal adds a
  // toast.
  const remove = async () => {
    if (location && isRefusal((await deleteFavorite(location.id)).error))
      showErrorToast(t('favorites:failed-to-remove'));
    onClose();
  };
  return (
    <ConfirmModal
      isVisible={location !== undefined}
      isDangerous
      title={t('favorites:remove-title', { locationName: location?.name ?? '' })}
      text={t('favorites:remove-description')}
      confirmLabel={t('favorites:remove')}
      cancelLabel={t('favorites:cancel')}
      isLoading={isLoading}
      onConfirm={remove}
      onClose={onClose}
      testID="payment-methods-delete-confirmation"
    />
  );
};
