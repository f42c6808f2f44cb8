import type { LimitChargingWhenProfileIncompleteEnum, PeriodTypeEnum, ProfileFieldTypeEnum } from '../enumerations';
import type {
  Address,
  Amount,
  CountryCode,
  EvseId,
  LanguageTag,
  LocationId,
  LooseNumber,
  Switch,
  Texts,
} from './forms';

export type ProfileFieldName =
  | 'firstName'
  | 'middleName'
  | 'lastName'
  | 'email'
  | 'phone'
  | 'address'
  | 'city'
  | 'postalCode'
  | 'country'
  | 'state'
  | 'personalId'
  | 'vehicleNo'
  | 'iban'; // an operator may add names of its own: plain text fields

/** `phone`: "+359…"; `country`: key of `countryList`; `state`: key of its states, or free text. Guests have one too. */
export interface Profile extends Partial<Record<ProfileFieldName, string | null>> {
  id: number; // names the private realtime channel
  locale?: LanguageTag | null; // null reads as "en"
  email_verified_at?: string | null; // any text: verified
  phone_verified_at?: string | null;
  partnerIds?: number[]; // []: may be asked to choose a partner
  balances?: { amount?: Amount; currencyId: number }[]; // the first is the wallet; []: no balance is shown
  operatorId?: number; // an EVSE of another operator makes a session cross-operator
  operatorName?: string; // on payment sheets and in subscription texts
  operatorCountry?: CountryCode;
  userGroupIds?: number[]; // embedded web apps may be for some groups only
  receiveNewsAndPromotions?: boolean;
}

/**
 * "required", "verified" and "verified_unique" fields must be filled. An e-mail address that is "verified" and a phone
 * number that is either of the two must also be confirmed by code.
 */
export interface ProfileFields {
  // field → level, in the order of the form; not named: not used
  fields: Partial<Record<ProfileFieldName, ProfileFieldTypeEnum>> & {
    limitChargingWhenProfileIncomplete?: LimitChargingWhenProfileIncompleteEnum; // what an incomplete profile may not do
  };
  flags?: {
    allow_user_to_add_partner?: Switch; // partner step after sign-in for users without partners
    no_payment_if_profile_incomplete?: Switch; // no new payment method until then
    no_payment_if_email_not_verified?: Switch;
    no_payment_if_phone_not_verified?: Switch;
    no_service_if_email_not_verified?: Switch; // no charging and no new cards until then
    no_service_if_phone_not_verified?: Switch;
    allow_user_to_export_private_data?: Switch; // buttons of the profile screen
    allow_user_to_remove_own_account?: Switch;
  };
  labels?: { addPartnerLabel?: Texts }; // operator's word for "partner", by the profile's locale
}

export interface PasswordChange {
  oldPassword: string;
  password: string;
}

/** Whether and where a guest gets receipts: `email` only with `sendEmail` true. */
export interface ReceiptEmail {
  email?: string;
  sendEmail: boolean;
}

/** Electricity tax that comes back to the user, for the period so far. */
export interface CurrentReimbursement {
  total_amount: LooseNumber;
  rate: LooseNumber; // both in currency_id
  currency_id: LooseNumber;
  operatorCountry?: CountryCode;
  total_energy?: number; // Wh
  tax_percent?: number;
  period_display_name?: string; // shown as it stands
  period_type?: PeriodTypeEnum;
}

export interface ReimbursementReport {
  id: number;
  document_date: string; // shown as it stands
  period_display_name: string;
  total_amount?: LooseNumber;
  currency_id: LooseNumber;
  operatorCountry?: CountryCode;
  total_energy?: number; // Wh
  download_url?: Address; // PDF
}

/**
 * The backend chooses the keys and their order. The app has labels for bank_account_number, bank_iban, bank_name,
 * bank_address, bank_code and bank_account_type. All values null or "": no bank details yet.
 */
export type BankDetails = Record<string, string | null>;

export interface FavoriteEntry {
  id: LocationId;
  evseIds: EvseId[];
  isFavorite: boolean; // the location itself
}
