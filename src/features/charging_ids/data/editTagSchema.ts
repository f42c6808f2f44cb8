import { mixed, object } from 'yup';

import { RfidCardStatusEnum, RFidVehicleTypeEnum } from '@/backend_client';

import { filledText } from './filledText';

/** The user can switch between these statuses; only the operator sets the others. */
export const CHOSEN_STATUSES = [RfidCardStatusEnum.Active, RfidCardStatusEnum.Suspended] as const;

export const editTagSchema = (isCard: boolean) => {
  const vehicleType = mixed<RFidVehicleTypeEnum>();
  return object({
    name: filledText(),
    status: mixed<RfidCardStatusEnum>().oneOf(CHOSEN_STATUSES),
    vehicle_type: isCard ? vehicleType : vehicleType.oneOf(Object.values(RFidVehicleTypeEnum)).required(),
  });
};
