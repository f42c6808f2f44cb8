import { mixed, object, string } from 'yup';

import type { Translate } from '@/app/localisation/texts';
import { PcIdVehicleTypeEnum } from '@/backend_client';

import { filledText } from './filledText';

const PCID = /^[a-zA-Z0-9]{17,18}$/;

export const vehicleSchema = object({
  name: filledText(),
  vehicleType: mixed<PcIdVehicleTypeEnum>().oneOf(Object.values(PcIdVehicleTypeEnum)).required(),
});

export const newPcidSchema = (t: Translate) =>
  vehicleSchema.shape({
    pcId: string()
      .required()
      .matches(PCID, { message: t('pcid:validation.pcid-invalid-format'), excludeEmptyString: true }),
  });
