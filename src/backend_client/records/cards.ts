import type { IdTagTypeEnum, PcIdVehicleTypeEnum, RFidVehicleTypeEnum, RfidCardStatusEnum } from '../enumerations';
import type { DateTime } from './forms';

/** A corporate account that a user may belong to. */
export interface Partner {
  id: number;
  name: string;
}

export interface PartnerInvitation {
  partnerName: string;
  allowCorporate: boolean; // may bill to it
  allowPrivate: boolean; // may use its private chargers
}

/** Id of a `PaymentMethod`, a way to pay that has no id, or ("default", "auto") the method last used. */
export type IdTagPayment = number | 'bank_transfer' | 'wallet' | 'default' | 'auto' | null;

export interface RfIdTag {
  id: number;
  type: IdTagTypeEnum;
  name: string;
  token: string; // number of the card, as a charger reads it
  vid?: string | null; // mac_address: vehicle id, shown in place of token
  status: RfidCardStatusEnum;
  payment_method?: IdTagPayment;
  expire_at?: DateTime | null;
  vehicle_type?: RFidVehicleTypeEnum | null; // mac_address
}

export interface RfIdTagChange {
  name?: string;
  status?: RfidCardStatusEnum;
  vehicle_type?: RFidVehicleTypeEnum;
  payment_method?: IdTagPayment;
}

/** A vehicle's contract id (PCID) and the certificates issued for it. */
export interface ContractCertificateRequest {
  id: number;
  pcId: string; // 17 or 18 letters and digits
  name?: string; // at most 50 characters
  vehicleType?: PcIdVehicleTypeEnum;
  idTags?: Emaid[];
}

/** A contract certificate: can be deleted unless active, and reissued unless active for more than five days. */
export interface Emaid {
  id: number;
  name?: string | null;
  status?: RfidCardStatusEnum;
  expireAt?: DateTime | null;
  paymentMethod?: IdTagPayment;
}
