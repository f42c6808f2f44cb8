/*
 * Offers the ways to add a card: the guided setup and, where the operator's settings enable it,
 * typing in the number. The parent disables both together when no new card may be created.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Button, Typography } from '@/design_system';
import { useSettings } from '@/features/operator_settings/data/useSettings';

export const AddCardButtons = ({ disabled }: { disabled: boolean }) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Settings without this entry count as off, so the second button and the "or" above it stay
  // hidden.
  const byNumber = Boolean(useSettings().features?.rfids?.isAddByNumberEnabled);
  return (
    <>
      <Button disabled={disabled} onPress={() => navigation.navigate('RfIdSetupInstructions')}>
        {t('rfids:add-button')}
      </Button>
      {byNumber && (
        <>
          <Typography textAlign="center">{t('rfids:or')}</Typography>
          <Button type="secondary" disabled={disabled} onPress={() => navigation.navigate('RfIdManualCreate')}>
            {t('rfids:enter-id-tag-manually')}
          </Button>
        </>
      )}
    </>
  );
};
