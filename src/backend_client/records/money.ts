import type {
  BankTransferTypeEnum,
  OperationTypeEnum,
  PaymentMethodCardNetworkEnum,
  PaymentMethodTypeEnum,
  PaymentTransactionFailureReasonEnum,
  PaymentTransactionStatusEnum,
  WalletTypeEnum,
} from '../enumerations';
import type { TermConsentMap } from './content';
import type { Address, Amount, CountryCode, DateTime, LooseNumber } from './forms';

export interface Currency {
  id: number;
  code: string; // "EUR"
  sign: string; // "€"
  formatter: string; // printf pattern with one number: "%.2f EUR"
  unitPriceFormatter: string; // for prices per kWh, minute, hour: "%.3f EUR"
  minorUnitDecimal: number; // 2: 1 EUR = 100 ct
  minorUnitPrecision?: number; // decimals of an amount in minor units
  minorUnitSign?: string; // "ct"; this or the precision missing: never written in minor units
}

export type Currencies = Record<string, Currency>; // by id

export interface PaymentMethod {
  id: number;
  name: string; // "Visa 4242": the last word is shown as the last four digits
  methodType: PaymentMethodTypeEnum; // "subscription" and "corporate" can't be deleted or made default
  cardNetwork: PaymentMethodCardNetworkEnum;
  bankTransferType?: BankTransferTypeEnum | null;
  default: boolean; // the first true counts
  hasExpired: boolean;
  expirationMonth?: number | null;
  expirationYear?: number | null;
  eligibleAssets?: number[]; // EVSE ids; when there, it pays only at these
}

/** The first step of adding a method. */
export interface PaymentMethodIntent {
  client_secret?: string; // "Stripe": card sheet and SEPA mandate
  transaction_id?: number; // any other processor, with the members below
  redirectUrl?: string; // page to open; "HyperPay" and "Transbank": the page's HTML itself
  successUrl?: Address; // a page address that begins with it means success
  waitForSuccessUrl?: boolean; // true: posting a form to that address is not yet success
}

/** Sent by the "QorPay" page. */
export interface QorPayMessage {
  code: string; // "GW00": success
  request_id: string;
  profile_id: string;
  brand: string;
}

/** What the app saves of a `QorPayMessage`, in place of an intent. */
export interface QorPayMethod {
  request_id: string;
  client_id: string; // its `profile_id`
  brand: string;
}

export interface BankListEntry {
  id: string | number; // sent back as it came
  name: string;
}

export interface PaymentTransaction {
  id: number;
  status: PaymentTransactionStatusEnum; // "finalized": paid; "authorized": held, enough only for a session's pre-authorisation
  scaMeta?: ScaMeta | null; // absent, null, {}: nothing to authenticate
  totalAmount?: Amount;
  currencyId?: number;
  operatorCountry?: CountryCode;
  walletType?: WalletTypeEnum | null; // set: paid through the platform wallet
  paymentMethod?: { id: number } | null;
}

export interface ScaMeta {
  stripeClientSecret?: string; // "Stripe" and platform wallets
  redirectUrl?: Address; // any other processor: page of the bank, with the two members below
  successUrl?: Address; // a page address that begins with it means success
  waitForSuccessUrl?: boolean;
}

export interface TransactionFailureReport {
  failureReason: PaymentTransactionFailureReasonEnum;
  metadata: {
    url: string;
    errorMessage: string;
    platform: 'ios' | 'android';
    httpStatusCode?: string;
    errorCode?: string;
    domain?: string;
  };
}

export interface TopUpPackage {
  id: number;
  price: Amount;
  bonus?: Amount;
  currencyId: number;
  operatorCountry?: CountryCode;
}

export interface TopUpStatus {
  topUpEnabled: boolean; // packages can be bought in the app
  topUpExternalEnabled: boolean;
  externalBalanceTopUpUrl?: Address | null; // operator's own page; carries its return address URI-encoded, %XX in capitals
  autoTopUpEnabled: boolean; // automatic top-up is offered; whether it is on says the package
  autoTopUpPackage?: TopUpPackage | null; // null: off
  autoTopUpThreshHold?: LooseNumber | null; // buys at or below this balance; spelt so
}

export interface TopUpPurchasePayload {
  paymentMethodId: number | 'bank_transfer' | 'wallet';
  enableAutoTopUp: boolean; // this package also becomes the automatic top-up
  terms?: TermConsentMap;
  walletType?: 'applepay' | 'googlepay'; // with "wallet"
  bankTransferType?: BankTransferTypeEnum; // with "bank_transfer"
  bankId?: BankListEntry['id']; // with "pse"
}

/** An empty record when a saved method pays. */
export interface TopUpPurchase {
  paymentReference?: string; // "sepa": client secret of the debit
  paymentRedirectUrl?: Address;
  paymentSuccessUrl?: Address; // "pse": page of the bank, and where it ends
}

export interface BalanceHistoryEntry {
  timestamp?: DateTime;
  amount?: Amount;
  currencyId?: number; // absent: the balance's
  operationType: OperationTypeEnum;
  note?: string;
  receiptUrl?: Address | null; // PDF
  reason?: string | null;
  app_info?: string | null; // explanation behind an info button
}

export interface TimeLimitedVoucher {
  id: number;
  title?: string | null;
  totalAmount: Amount;
  remainingAmount: Amount;
  currencyId: number;
  operatorCountry?: CountryCode;
  expiryDate: DateTime;
}

/**
 * Fields whose names have a meaning: client_type, individual_country, company_country, individual_region,
 * company_region, email, iban, and invoice_required, with which "not_required" may be saved unchanged.
 */
export interface InvoiceDetails {
  fields: Record<string, InvoiceFieldSpec>; // in the order of the form; names are no bare numbers, or the order is lost
  details?: Record<string, string | null> | null; // saved values; null: none yet
  detailsRequired?: boolean; // with details null or hasMissingContentFields true: no charging, no top-up until given
  hasMissingContentFields?: boolean;
}

export interface InvoiceFieldSpec {
  label?: string; // without "*"
  type?: 'select' | 'input';
  required?: Record<string, string>; // client type → "required"; any other text: optional
  hidden?: boolean;
  show?: { field: string; value: string }[]; // shown while all of these fields hold these values
  default?: string | null; // used only while there are no details
  options?:
    | Record<string, string> // value → label; a single option hides the field
    | { show: { field: string; value: string }; options: Record<string, string> }[]; // choices that follow another field
}
