/*
 * Edits the name and type of one vehicle, while its id is shown in a disabled input outside the
 * form. The values at mounting serve as the form's defaults and travel with the update next to the
 * edited ones. Success calls onSaved; a failure stays visible in the alert.
 */
import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { type ContractCertificateRequest, PcIdVehicleTypeEnum } from '@/backend_client';
import { Input } from '@/design_system';
import { FormBody } from '@/shared/forms/FormBody';

import { useUpdatePcidMutation } from '../../data/PcidEndpoints';
import { vehicleSchema } from '../../data/pcidSchemas';
import { FailureAlert } from '../forms/FailureAlert';
import { Hint } from '../forms/Hint';
import { SaveOrCancel } from '../forms/SaveOrCancel';
import { useTagForm } from '../forms/useTagForm';
import { VehicleFields } from './VehicleFields';

interface Props {
  pcidId: number;
  /** `undefined` when the list of vehicles doesn't contain it. */
  pcid: ContractCertificateRequest | undefined;
  onSaved: () => void;
}

export const EditPcidForm = ({ pcidId, pcid, onSaved }: Props) => {
  const { t } = useTranslation();
  const [updatePcid, { error }] = useUpdatePcidMutation();
  // Kept in state so that a list read again during editing doesn't move the starting point with
  // which the edited values are compared.
  const [beginning] = useState({
    name: pcid?.name ?? '',
    vehicleType: pcid?.vehicleType ?? PcIdVehicleTypeEnum.Private,
  });
  const { form, isValid, isBusy } = useTagForm({
    schema: vehicleSchema,
    defaultValues: beginning,
    mode: 'onChange',
    error,
  });
  // Read here, not within the && below: react-hook-form tracks a form state member once it is
  // read, and an invalid form would skip that read.
  const { isDirty } = form.formState;
  const save = form.handleSubmit(async (values) => {
    if (!(await updatePcid({ provisioningCertificateId: pcidId, values, beginning })).error) onSaved();
  });

  return (
    <FormBody>
      <FailureAlert title="pcid:error-title" error={error} />
      <Input label={t('pcid:pcid-label')} value={pcid?.pcId ?? ''} disabled />
      <VehicleFields form={form} disabled={isBusy} />
      <Hint>{t('pcid:vehicle-type-description')}</Hint>
      <SaveOrCancel texts="pcid" canSave={isValid && isDirty} isBusy={isBusy} onSave={save} />
    </FormBody>
  );
};
