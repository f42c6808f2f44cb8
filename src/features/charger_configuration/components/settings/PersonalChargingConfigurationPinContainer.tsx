/*
 * Changes a charger's PIN with a form for the old and the new one, both held to the same rule.
 * Submitting sends the pair through `pinToSend`. A failure then takes two paths: `fieldErrorsOf`
 * hands its field errors to the form, and `unlessAtAField` decides whether a toast is shown as
 * well.
 */
import { object } from 'yup';

import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { ChargerId } from '@/backend_client';
import { useUpdatePersonalChargePointMutation } from '@/features/home_charging/data/PersonalChargingEndpoints';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { FormInput } from '@/shared/forms/FormInput';
import { useAppForm } from '@/shared/forms/useAppForm';

import { numericPinRule, pinToSend } from '../../data/settings/pinRule';
import { SaveButton } from './SaveButton';
import { SettingsPage } from './SettingsPage';
import { useSaveAndGoBack } from './useSaveAndGoBack';

const fieldErrorsOf = (error: unknown) => getResponseErrorMessage(error)?.fieldErrors;

/**
 * Null, when the answer names either PIN field, keeps `useSaveAndGoBack` silent; undefined lets it
 * show the general toast. The two aren't interchangeable.
 */
const unlessAtAField = (error: unknown) =>
  fieldErrorsOf(error)?.old_pin || fieldErrorsOf(error)?.new_pin ? null : undefined;

export const PersonalChargingConfigurationPinContainer = ({
  personalChargerId: id,
}: {
  personalChargerId: ChargerId;
}) => {
  const { t } = useTranslation();
  const rule = numericPinRule(Boolean(useSettings().features?.personalCharging?.isLongPinEnabled));
  // The mutation keeps `error` in its state, which is how the form still gets the field errors
  // after the save has ended.
  const [update, { isLoading, error }] = useUpdatePersonalChargePointMutation();
  const saveAndGoBack = useSaveAndGoBack(unlessAtAField);
  const form = useAppForm({
    schema: object({ old_pin: rule, new_pin: rule }),
    defaultValues: { old_pin: '', new_pin: '' },
    fieldErrors: fieldErrorsOf(error),
  });
  const submit = form.handleSubmit(({ old_pin, new_pin }) =>
    saveAndGoBack(() => update({ id, payload: { old_pin: pinToSend(old_pin), new_pin: pinToSend(new_pin) } })),
  );
  // Both fields are disabled while a request runs, so what they hold stays what was sent.
  const field = {
    form,
    keyboardType: 'number-pad',
    secureTextEntry: true,
    autoComplete: 'off',
    disabled: isLoading,
  } as const;
  return (
    <SettingsPage>
      <FormInput {...field} name="old_pin" next="new_pin" label={t('personalAssets:change-pin.old-pin')} />
      <FormInput {...field} name="new_pin" label={t('personalAssets:change-pin.new-pin')} onSubmitEditing={submit} />
      <SaveButton isLoading={isLoading} onPress={submit} />
    </SettingsPage>
  );
};
