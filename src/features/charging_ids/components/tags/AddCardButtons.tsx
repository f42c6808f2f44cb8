import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch } from '@/app/state/hooks';
import { Button, Typography } from '@/design_system';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { setRfIdPaymentMethod } from '@/features/payments/data/paymentSlice';

export const AddCardButtons = ({ disabled }: { disabled: boolean }) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const add = (screen: 'RfIdSetupInstructions' | 'RfIdManualCreate') => {
    // What was chosen for another card is no choice for a new one.
    dispatch(setRfIdPaymentMethod({}));
    navigation.navigate(screen);
  };
  const byNumber = Boolean(useSettings().features?.rfids?.isAddByNumberEnabled);
  return (
    <>
      <Button disabled={disabled} onPress={() => add('RfIdSetupInstructions')}>
        {t('rfids:add-button')}
      </Button>
      {byNumber && (
        <>
          <Typography textAlign="center">{t('rfids:or')}</Typography>
          <Button type="secondary" disabled={disabled} onPress={() => add('RfIdManualCreate')}>
            {t('rfids:enter-id-tag-manually')}
          </Button>
        </>
      )}
    </>
  );
};
