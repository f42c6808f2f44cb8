import { object } from 'yup';

import { thisApp } from '@/app/backend/thisApp';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch } from '@/app/state/hooks';
import type { ChargerId } from '@/backend_client';
import { Typography } from '@/design_system';
import { useSettings } from '@/features/account/data';
import { FormAlert } from '@/shared/forms/FormAlert';
import { FormInput } from '@/shared/forms/FormInput';
import { SubmitButton } from '@/shared/forms/SubmitButton';
import { useAppForm } from '@/shared/forms/useAppForm';
import { useRefusal } from '@/shared/forms/useRefusal';

import { BleInstallerChannelsService, useVerifyPinMutation } from '../../data';
import { pinRule } from '../../data/settings/pinRule';
import { SettingsPage } from '../settings/SettingsPage';

interface Props {
  personalAssetId: ChargerId;
  personalAssetName: string;
}

export const BLEInstallerVerifyPinContainer = ({ personalAssetId: id, personalAssetName: nameOfAsset }: Props) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [verifyPin, { isLoading, error }] = useVerifyPinMutation();
  const refusal = useRefusal(error);
  const code = pinRule(Boolean(useSettings().features?.personalCharging?.isLongPinEnabled));
  const form = useAppForm({ schema: object({ code }), defaultValues: { code: '' } });

  const submit = form.handleSubmit(async ({ code: pin }) => {
    if ((await verifyPin({ id, pin })).error) return;
    if (navigation.isFocused()) navigation.navigate('BLEInstallerConfigurationsStack');
    // Who has left meanwhile has no use for the PIN.
    else dispatch(BleInstallerChannelsService.clearChargerBeingConfigured());
  });

  return (
    <SettingsPage>
      <Typography>{t('ble-installer:enter-pin.subtitle', { nameOfAsset, appName: thisApp.name })}</Typography>
      <FormInput
        form={form}
        name="code"
        label={t('ble-installer:enter-pin.title')}
        keyboardType="number-pad"
        autoComplete="off"
        disabled={isLoading}
        onSubmitEditing={submit}
      />
      <SubmitButton form={form} isLoading={isLoading} onPress={submit}>
        {t('ble-installer:enter-pin.submit-button')}
      </SubmitButton>
      <FormAlert message={refusal?.message} />
    </SettingsPage>
  );
};
