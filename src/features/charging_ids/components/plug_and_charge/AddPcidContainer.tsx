/*
 * Registers a new vehicle for plug-and-charge from an id, a name and a vehicle type. The values
 * pass the schema in useTagForm, then go to the backend through the mutation, whose error flows
 * back into both the form and the alert above the fields. A refusal that the backend explains
 * keeps the form open; other outcomes end with a toast and leave the screen.
 */
import { getResponseErrorMessage } from '@/app/cache/getResponseErrorMessage';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import { PcIdVehicleTypeEnum } from '@/backend_client';
import { useToast } from '@/design_system';
import { FormBody } from '@/shared/forms/FormBody';
import { FormInput } from '@/shared/forms/FormInput';
import { FormPage } from '@/shared/forms/FormPage';

import { useCreatePcidMutation } from '../../data/PcidEndpoints';
import { newPcidSchema } from '../../data/pcidSchemas';
import { FailureAlert } from '../forms/FailureAlert';
import { Hint } from '../forms/Hint';
import { SaveOrCancel } from '../forms/SaveOrCancel';
import { useTagForm } from '../forms/useTagForm';
import { VehicleFields } from './VehicleFields';

export const AddPcidContainer = () => {
  const { t } = useTranslation();
  const leave = useLeave();
  const { showSuccessToast, showErrorToast } = useToast();
  const [createPcid, { error }] = useCreatePcidMutation();
  // The type starts as private, so a user who never touches that field still sends a valid enum
  // value. Validation runs on each change, which keeps isValid, and with it the save button, up to
  // date while typing.
  const { form, isValid, isBusy } = useTagForm({
    schema: newPcidSchema(t),
    defaultValues: { pcId: '', name: '', vehicleType: PcIdVehicleTypeEnum.Private },
    mode: 'onChange',
    error,
  });

  const save = form.handleSubmit(async (vehicle) => {
    const answer = await createPcid(vehicle);
    // The form stays open and shows what the backend refuses, so that the user can correct it.
    if (getResponseErrorMessage(answer.error)) return;
    // Here an error is one without a message to show in the form, so a general toast stands in for
    // it before the form closes.
    if (answer.error) showErrorToast(t('pcid:error-add-pcid'));
    else showSuccessToast(t('pcid:add-success'));
    leave();
  });

  return (
    <FormPage>
      <FormBody>
        <FailureAlert title="pcid:error-title" error={error} />
        <FormInput
          form={form}
          name="pcId"
          next="name"
          label={t('pcid:pcid-label')}
          placeholder={t('pcid:pcid-placeholder')}
          autoCorrect={false}
          disabled={isBusy}
        />
        <VehicleFields form={form} disabled={isBusy} />
        {!form.formState.errors.vehicleType && <Hint>{t('pcid:vehicle-type-description')}</Hint>}
        <SaveOrCancel texts="pcid" canSave={isValid} isBusy={isBusy} onSave={save} />
      </FormBody>
    </FormPage>
  );
};
