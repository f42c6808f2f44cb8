import { useTranslation } from '@/app/localisation/useTranslation';
import type { EvseId, LocationId } from '@/backend_client';
import { Button } from '@/design_system';
import { useFavoriteToggle } from '@/features/locations/components/location/useFavoriteToggle';

export const FavoriteEvseButton = (which: { locationId: LocationId; evseId: EvseId }) => {
  const { t } = useTranslation();
  const { isFavorite, icon, toggle, disabled } = useFavoriteToggle(which);
  return (
    <Button type="secondary" leftIcon={icon} onPress={toggle} disabled={disabled}>
      {t(isFavorite ? 'location:remove-from-favorites' : 'location:add-to-favorites')}
    </Button>
  );
};
