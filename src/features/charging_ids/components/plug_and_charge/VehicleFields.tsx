/*
 * Renders the name and vehicle type inputs shared by the forms for adding and editing a vehicle.
 * The caller owns the form state and its schema; this part just binds two fields to it.
 */
import type { FieldPath, UseFormReturn } from 'react-hook-form';

import { useTranslation } from '@/app/localisation/useTranslation';
import { PcIdVehicleTypeEnum } from '@/backend_client';
import { FormInput } from '@/shared/forms/FormInput';
import { FormSelect } from '@/shared/forms/FormSelect';

import type { Vehicle } from '../../data/PcidEndpoints';

interface Props<Values extends Vehicle> {
  form: UseFormReturn<Values>;
  disabled: boolean;
}

export const VehicleFields = <Values extends Vehicle>({ form, disabled }: Props<Values>) => {
  const { t } = useTranslation();
  // TypeScript can't work out the paths of a generic Values, hence the cast. It holds because
  // Values extends Vehicle, so both names exist in whatever form is passed.
  const field = (name: keyof Vehicle) => ({ form, disabled, name: name as FieldPath<Values> });
  return (
    <>
      <FormInput
        {...field('name')}
        label={t('pcid:name-label')}
        placeholder={t('pcid:name-placeholder')}
        maxLength={50}
      />
      <FormSelect
        {...field('vehicleType')}
        label={t('pcid:vehicle-type-label')}
        items={[
          { label: t('pcid:vehicle-type-private'), value: PcIdVehicleTypeEnum.Private },
          { label: t('pcid:vehicle-type-company'), value: PcIdVehicleTypeEnum.Company },
        ]}
      />
    </>
  );
};
