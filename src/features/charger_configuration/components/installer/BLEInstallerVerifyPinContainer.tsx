import { useRef } from 'react';
import { object } from 'yup';

import { thisApp } from '@/app/backend/thisApp';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { ChargerId } from '@/backend_client';
import { Typography } from '@/design_system';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { FormAlert } from '@/shared/forms/FormAlert';
import { FormInput } from '@/shared/forms/FormInput';
import { SubmitButton } from '@/shared/forms/SubmitButton';
import { useAppForm } from '@/shared/forms/useAppForm';
import { useRefusal } from '@/shared/forms/useRefusal';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';
import { useVisit } from '@/shared/visit/useVisit';

import { useVerifyPinMutation } from '../../data/BLEInstallerEndpoints';
import { pinRule } from '../../data/settings/pinRule';
import { SettingsPage } from '../settings/SettingsPage';

interface Props {
  personalAssetId: ChargerId;
  personalAssetName: string;
}

export const BLEInstallerVerifyPinContainer = ({ personalAssetId: id, personalAssetName: nameOfAsset }: Props) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [verifyPin, { isLoading, error, reset }] = useVerifyPinMutation();
  const refusal = useRefusal(error);
  const code = pinRule(Boolean(useSettings().features?.personalCharging?.isLongPinEnabled));
  const form = useAppForm({ schema: object({ code }), defaultValues: { code: '' } });

  const request = useRef<ReturnType<typeof verifyPin>>(undefined);
  const { act } = useVisit();
  const submit = () =>
    form.handleSubmit(({ code: pin }) =>
      act(async (visit) => {
        request.current = verifyPin({ id, pin });
        if (!(await request.current).error && visit.isHere()) navigation.navigate('BLEInstallerConfigurationsStack');
      }),
    )();
  // This screen stays beneath the charger's settings, and must not keep the PIN for whoever comes back to it.
  useFocusCallbacks({
    onBlur: () => {
      request.current?.abort();
      reset();
      form.reset();
    },
  });

  return (
    <SettingsPage>
      <Typography>{t('ble-installer:enter-pin.subtitle', { nameOfAsset, appName: thisApp.name })}</Typography>
      <FormInput
        form={form}
        name="code"
        label={t('ble-installer:enter-pin.title')}
        keyboardType="number-pad"
        secureTextEntry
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
