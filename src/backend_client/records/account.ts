import type {
  LoginTypeEnum,
  AuthenticationType,
  SsoTypeEnum,
  TermType,
  TermConsentType,
  ThemeEnum,
  DefaultUnitsEnum,
  ProfileFieldTypeEnum,
  LimitChargingWhenProfileIncompleteEnum,
  SubdivisionTypeEnum,
  PaymentProcessorTypeEnum,
  BillingSettingsStrategyEnum,
  ReceiptIssuePeriodEnum,
  PaymentMethodTypeEnum,
  PaymentMethodCardNetworkEnum,
  BankTransferTypeEnum,
  SupportedBankTransferTypesEnum,
  WalletTypeEnum,
  PaymentTransactionStatusEnum,
  PaymentTransactionFailureReasonEnum,
  OperationTypeEnum,
  PeriodTypeEnum,
  ConnectorTypeEnum,
  PriceTypeEnum,
  PriceFieldsFormatterTypeEnum,
  EmbeddedWebAppTrigger,
  EmbeddedWebAppNavigationType,
  IdTagTypeEnum,
  RfidCardStatusEnum,
  RFidVehicleTypeEnum,
  PcIdVehicleTypeEnum,
  SubscriptionTypeEnum,
  UserSubscriptionStatusEnum,
  AllowanceTypeEnum,
  PostPaidSessionsAccumulationEnum,
} from '../enumerations';
import type { CountryCode, DateTime, Address, Html, Amount, LooseNumber, Switch, LanguageTag, Texts } from './forms';

export interface ErrorBody {
  // body of every answer outside 200–299; each member may be absent
  message?: string; // shown to the user as it stands, so in the request's language
  errors?: Record<string, string[]>; // field name as in the request body → texts; the first one shows under the field
  errorFlags?: 'phone_change_limit_reached'[]; // PATCH /app/profile: the general alert stays away, only field errors show
  errorCode?: number | string; // page of an embedded web app
  storeLinks?: { ios?: Address; android?: Address }; // 426 of the upgrade check
  transactionId?: number; // top-up: authenticate this PaymentTransaction
  clientSecret?: string; // top-up by platform wallet: confirm this payment in the wallet sheet …
  currency?: string; // … in this currency, "EUR"
  amount?: Amount;
  scaPendingTransaction?: PaymentTransaction; // subscription: authenticate this payment
}

export interface ClientCredentials {
  client_id: string;
  client_secret: string;
}

export type TokenRequest = ClientCredentials &
  (
    | { grant_type: 'password'; username: string; password: string } // username: e-mail address
    | { grant_type: 'login-link'; token: string } // code of the link in the e-mail
    | { grant_type: 'pin'; pin: string } // six digits of the same e-mail
    | { grant_type: 'ad-hoc'; unique_for_device: true; operatorCountry: CountryCode } // guest, one for each x-device-id
    | { grant_type: 'nonce'; nonce: string } // from an embedded sign-up page
    | { grant_type: 'third-party'; type: LoginTypeEnum; token: string; operatorCountry: CountryCode }
    | { grant_type: 'refresh_token'; refresh_token: string }
  );
// third-party token: google access token, apple authorisation code, tuvo authorisation code, auth0 credentials as JSON text

export interface RegisterRequest extends ClientCredentials {
  email: string;
  password: string;
  locale: LanguageTag;
  operatorCountry?: CountryCode;
  terms?: TermConsentMap; // absent when the operator has no terms
}

export interface TokenAnswer {
  // answer to every grant and to registration
  access_token: string;
  refresh_token: string;
  expires_in: number; // seconds
}

export interface ActiveLoginLink {
  email: string;
  createdAt: DateTime;
  lifetimeInMinutes: number; // no second link is asked for while this one lives
}

export interface UpgradeCheck {
  version: string;
  build: string; // app version and build number
  device: string;
  model: string;
  manufacturer: string;
  deviceId: string; // same as the header x-device-id
  platform: 'ios' | 'android';
}
export interface OperatorSetup {
  isEnabled: boolean; // true: the user chooses an operator country before signing in
  defaultCountry: CountryCode; // taken without asking while isEnabled is false
  countries: { code: CountryCode; name: string }[]; // a changed length makes the app ask again
}
export interface MigrationConfig {
  host: Address;
  broadcastChannel: string;
  broadcastEndpoint: Address;
}
// host: scheme and host, no path. Used only when all three are there and not empty
export interface DeviceReport {
  model: string;
  manufacturer: string;
  device: string; // device: the id of the path
  pushEnabled: boolean;
  pushNotificationToken: string;
}

export interface Country {
  key: CountryCode;
  label: string;
  states: { key: string; label: string }[]; // []: this country has none, a required state then counts as given
}

export interface GlobalSettings {
  // of one operator country; an absent group counts as a group with everything off
  translations: {
    // required, or the settings count as failed and the app does not start
    defaultLanguage: LanguageTag;
    enabledLanguages: LanguageTag[]; // whole tags ("sv-SE"; a bare "sv" is dropped); fewer than two: no language switcher
    customLocaleCode: string | null; // operator's own wording: "de" shows the texts of "de-x-<code>"
  };
  features?: GlobalFeatures;
  theme?: ThemeEnum; // "USER_SELECTED": theme choice in the settings; "LIGHT", "DARK": applied at every start
  countryList?: Country[]; // countries of the profile form
  region?: { latitude: number; longitude: number; zoom: number }; // where the map stands without location access
  defaultUnits?: DefaultUnitsEnum; // km or miles
  availableConnectors?: ConnectorTypeEnum[]; // plug types offered in the map filters
  oneSignal?: { triggers?: Record<'startSessionAC' | 'startSessionDC' | (string & {}), Switch> };
  // in-app push message on the start screen of an AC or DC charger; any true: its switch in the settings
  notifications?: Switch; // push: permission, device report, taps
  auth?: {
    isLogoutScreenEnabled?: Switch; // a screen of its own after signing out
    passwordPolicy?: {
      passwordLength?: number; // 6 when absent
      useCapitalLetters?: Switch; // a small and a capital letter
      useDigits?: Switch;
      useSpecialCharacters?: Switch;
    };
    thirdParty?: { isGoogleEnabled?: Switch; isAppleEnabled?: Switch }; // sign-in buttons (Apple only on iOS)
  };
  broadcast?: { url: Address; channelPrefix: string }; // realtime service; read by QA builds only
}

export interface GlobalFeatures {
  personalCharging?: {
    isEnabled?: Switch; // home charging at all: its tab, its chargers, home and public filter of the history
    isDefault?: Switch; // the app opens on the home-charging tab
    showOnlyForOwners?: Switch; // tab only for users with a home charger
    isLongPinEnabled?: Switch; // charger PIN of 4 to 16 characters in place of 4
    isPinChangeEnabled?: Switch; // charger configuration offers the PIN change
    canRemoveCharger?: Switch; // charger menu offers removal
  };
  qrScanner?: {
    isQRScannerDisabled?: Switch; // no camera: the scan tab takes typed ids, locations show only the favourite button
    shouldRemoveEnterIdManually?: Switch; // no typed ids; with the one above no scan tab; also hides "scan" of the empty home-charging tab
    isQRCodeFallbackSearchEnabled?: Switch; // a code that fits no rule is looked up whole
    isRoamingQRCodePrefixesEnabled?: Switch; // roaming prefix rules are loaded and applied
  };
  pins?: {
    pinsLimit?: number; // most pins of one map request
    isPinsAvailabilityEnabled?: Switch; // pins ask for and show availability
    isGroupingEnabled?: Switch; // clusters
    isPoiEnabled?: Switch; // points of interest on the map
    showSocOnEVSE?: Switch; // charge level and duration on an EVSE in use
    isDirectEvseListingEnabled?: Switch; // a press on a pin opens the whole EVSE list
  };
  sessions?: {
    // figures of a running session; all off: an empty table
    isShowPowerEnabled?: Switch;
    isShowEnergyEnabled?: Switch;
    isShowDurationEnabled?: Switch;
    isShowAmountEnabled?: Switch; // public sessions only
  };
  reservations?: ReservationSettings;
  payments?: { isBalanceEnabled?: Switch }; // wallet: drawer entry, balance as a way to pay, top-up after a stop for lack of balance
  subscriptions?: { isEnabled?: Switch }; // plans are loaded and offered, subscription methods may pay
  vouchers?: { isEnabled?: Switch }; // drawer entry and redeeming
  autoCharge?: { isEnabled?: Switch }; // drawer entry of autocharge ids
  plugAndCharge?: { isMOEnabled?: Switch }; // drawer entry of contract certificates
  rfids?: {
    isHideCardsEnabled?: Switch; // on: no drawer entry for RFID cards
    isAddByNumberEnabled?: Switch; // a card may be added by typing its number
  };
  receipts?: { canAdHocSkipEmail?: Switch }; // a guest may skip the receipt e-mail
  terms?: { isTOUEnabledForUnregisteredUsers?: Switch }; // who browses without signing in accepts the terms first
  userSettings?: {
    newsAndPromoVersionId?: number | null; // version_id of the news-and-promotions term; set: consent switch in the settings
    isReceiveNewsAndPromoEnabled?: Switch; // how that term's box starts in terms forms
    newsAndPromoTitles?: Texts; // link to the document ("en" when the language is missing)
    newsAndPromoConsents?: Texts; // label of the switch (likewise)
    newsAndPromoUrls?: Partial<Record<LanguageTag, Address>>;
  };
  electricityTaxReimbursement?: { isEnabled?: Switch }; // drawer entry, figures and reports
}
export interface ReservationSettings {
  isEnabled?: Switch; // EVSEs can be reserved
  reservationMinutes?: number; // 0 or absent: no reserve button
  isQueueEnabled?: Switch; // one may queue for an occupied EVSE
}

export interface CrossOperatorSettings {
  // another operator whose EVSE the user wants to use
  reservations?: ReservationSettings; // at the top, not under features
  isEnabledForUnregisteredUsers?: boolean; // true: its terms with consent_required come before a start there
  terms?: Term[];
}
export interface LoginAndSignupSettings {
  loginType?: AuthenticationType; // "none": password
  ssoDetails?: {
    // with loginType "sso"
    type: SsoTypeEnum;
    loginUrl: string; // auth0: tenant domain; tuvo: address of the sign-in page
    clientId?: string; // auth0
    returnUrl?: Address; // tuvo: the page comes back to an address that begins with it and carries ?code=
    collectedFields?: ProfileFieldName[]; // read-only in the profile form
  };
  activeLoginLink?: ActiveLoginLink | null;
  signupUrl?: Address | null; // set: sign-up happens on this page; the app appends email and operatorCountry
}
export interface LocalizationSettings {
  // names and their meaning: see "Open values"
  date_format?: DateFormatTypes;
  default_time_format?: TimeFormatTypes;
  decimals?: number; // of energies and powers; 0 when absent
  decimal_separator?: SeparatorName;
  thousands_separator?: SeparatorName;
  country_subdivisions?: { country: CountryCode; subdivisionType: SubdivisionTypeEnum }[]; // not listed: "state_region"
}
export type PriceFieldsFormatter = Partial<
  Record<
    // which pattern of Currency writes a price field; not named: "formatter"
    | PriceFieldsFormatterTypeEnum
    | 'connectionFee'
    | 'minPrice'
    | 'priceForSession'
    | 'priceForEnergy'
    | 'priceForEnergyAtDay'
    | 'priceForEnergyAtNight'
    | 'priceForDuration'
    | 'priceForDurationAtDay'
    | 'priceForDurationAtNight'
    | 'priceForIdle'
    | 'priceForIdleAtDay'
    | 'priceForIdleAtNight',
    PriceFieldsFormatterTypeEnum
  >
>;
export interface AutoChargeSettings {
  description?: Texts;
} // hint on the list of autocharge ids
export interface BrandSettings {
  brandScanQrPrefixes?: string[];
} // the charger id follows the prefix, up to "/", "?" or "#"
export interface MapSearchSettings {
  includedRegionCodes?: string[];
} // place search stays inside these regions
export interface PersonalChargingSettings {
  onboardingSteps?: {
    // shown while the user has no home charger; a missing text falls back to the app's own
    mainText?: Texts;
    step1Title?: Texts;
    step1Description?: Texts;
    step2Title?: Texts;
    step2Description?: Texts;
    isStep3Enabled?: boolean;
    step3Title?: Texts;
    step3Description?: Texts;
  };
  electricityPriceRange?: { min?: LooseNumber; max?: LooseNumber }; // per kWh, ends of the price slider
}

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

export interface Profile extends Partial<Record<ProfileFieldName, string | null>> {
  // guests have one too
  id: number; // names the private realtime channel
  // phone: "+359…"; country: key of countryList; state: key of its states, or free text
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

export interface ProfileFields {
  fields: Partial<Record<ProfileFieldName, ProfileFieldTypeEnum>> & {
    // field → level, in the order of the form; not named: not used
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
// "required", "verified", "verified_unique": must be filled. E-mail "verified", phone "verified" or "verified_unique": must also be
// confirmed by code (an e-mail that is "verified_unique" need not)

export interface PasswordChange {
  oldPassword: string;
  password: string;
}
export interface ReceiptEmail {
  email?: string;
  sendEmail: boolean;
} // guest: {email, sendEmail: true} or {sendEmail: false}

export interface InvoiceDetails {
  fields: Record<string, InvoiceFieldSpec>; // in the order of the form; names are no bare numbers, or the order is lost
  details?: Record<string, string | null> | null; // saved values; null: none yet
  detailsRequired?: boolean; // with details null or hasMissingContentFields true: no charging, no top-up until given
  hasMissingContentFields?: boolean;
}
export interface InvoiceFieldSpec {
  // every member may be absent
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
// Names with a meaning: client_type, individual_country, company_country, individual_region, company_region,
// invoice_required ("not_required": may be saved unchanged), email, iban

export interface CurrentReimbursement {
  // electricity tax, the period so far
  total_amount: LooseNumber;
  rate: LooseNumber; // both in currency_id
  currency_id: LooseNumber;
  operatorCountry?: CountryCode;
  total_energy?: number; // Wh
  tax_percent?: number;
  period_display_name?: string; // shown as it stands, like document_date below
  period_type?: PeriodTypeEnum;
}
export interface ReimbursementReport {
  id: number;
  document_date: string;
  period_display_name: string;
  total_amount?: LooseNumber;
  currency_id: LooseNumber;
  operatorCountry?: CountryCode;
  total_energy?: number; // Wh
  download_url?: Address; // PDF
}
export type BankDetails = Record<string, string | null>;
// The backend chooses the keys and their order. Keys with a label: bank_account_number, bank_iban, bank_name, bank_address,
// bank_code, bank_account_type. All values null or "": no bank details yet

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

export interface PaymentSettings {
  // of one operator country
  paymentProcessor?: PaymentProcessorSettings | null; // none: no method can be added, nothing topped up, no pre-paid plans
  strategy?: BillingSettingsStrategyEnum; // with the wallet on, "minimum_balance" and "no_requirement" ask for no payment method
  doNotAllowPaymentMethod?: boolean; // with "minimum_balance": only the balance pays
  tariffsOrdering?: TariffOrdering[];
  receiptIssuePeriod?: ReceiptIssuePeriodEnum; // "each": guests are asked for an e-mail address
  bankLogoUrl?: Address;
  bankLogoLinks?: Partial<Record<LanguageTag, Address>>; // under the payment methods; "en" when the language is missing
}
export interface PaymentProcessorSettings {
  type: PaymentProcessorTypeEnum | 'Valina'; // "Valina" is treated as "Worldline"
  publishableKey?: string; // only with "Stripe": with any other type the app refuses the settings and does not start
  supportsBankTransfers?: boolean;
  supportedBankTransferTypes?: SupportedBankTransferTypesEnum[];
  supportsApplePay?: { top_up?: boolean; session?: boolean }; // platform wallet, "Stripe" only
  supportsGooglePay?: { top_up?: boolean; session?: boolean };
}
export interface TariffOrdering {
  tariffType: PriceTypeEnum; // as priceType of a tariff
  components: Partial<Record<TariffRow, number>>; // price row → place, lower first
}
export type TariffRow =
  | 'connectionFee'
  | 'minPrice'
  | 'priceForEnergy'
  | 'priceForEnergyAtDay'
  | 'priceForEnergyAtNight'
  | 'priceForEnergyWhenOptimized'
  | 'priceForDuration'
  | 'priceForDurationAtDay'
  | 'priceForDurationAtNight'
  | 'priceForIdle'
  | 'priceForIdleAtDay'
  | 'priceForIdleAtNight'
  | 'idleFeeGracePeriodMinutes'
  | 'durationFeeGracePeriod'
  | 'standardTariffFeePerKwh'
  | 'standardTariffIdleFee'
  | 'standardTariffDurationFee'
  | 'energyPerKwh'
  | 'durationFee'
  | 'idleFee'
  | 'upToKW'
  | 'aboveKw' // capital W, small w
  | 'upToPeakRegularPrice'
  | 'abovePeakRegularPrice'
  | 'upToPeakPriceAfterPeak'
  | 'abovePeakPriceAfterPeak';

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
  eligibleAssets?: number[]; // EVSE ids; there: pays only at these
}
export interface PaymentMethodIntent {
  // first step of adding a method
  client_secret?: string; // "Stripe": card sheet and SEPA mandate
  transaction_id?: number; // any other processor, with the members below
  redirectUrl?: string; // page to open; "HyperPay" and "Transbank": the page's HTML itself
  successUrl?: Address; // a page address that begins with it means success
  waitForSuccessUrl?: boolean; // true: posting a form to that address is not yet success
}
export interface QorPayMessage {
  code: string;
  request_id: string;
  profile_id: string;
  brand: string;
} // from the "QorPay" page; "GW00": success
export interface QorPayMethod {
  request_id: string;
  client_id: string;
  brand: string;
} // saved in place of the intent; client_id: its profile_id
export interface BankListEntry {
  id: string;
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
  bankId?: string; // with "pse"
}
export interface TopUpPurchase {
  // {} for a saved method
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
export interface Partner {
  id: number;
  name: string;
} // corporate account a user may belong to
export interface PartnerInvitation {
  partnerName: string;
  allowCorporate: boolean;
  allowPrivate: boolean;
} // may bill to it; may use its private chargers

export interface PostPaidBilling {
  isPostPaidExternalBillingEnabled?: boolean | null; // the operator bills outside the app
  isPostPaidAllowUserToSelectPaymentMethodEnabled?: boolean | null; // … or the user picks a stored method
}
export interface SubscriptionPlan extends PostPaidBilling {
  // the plan's two switches, when there, go before the operator's
  id: number;
  name: string;
  description?: string;
  type: SubscriptionTypeEnum;
  price?: Amount; // per renewalCycle; 0: free
  currencyId: number;
  operatorCountry?: CountryCode;
  renewalCycle: 'monthly' | 'annually';
  feePerEachPersonalChargePoint?: Amount; // post-paid
  postPaidSessionsAccumulation?: PostPaidSessionsAccumulationEnum; // which sessions are billed: none, home, home and public
  allowanceType: AllowanceTypeEnum;
  allowances?: { ac?: number; dc?: number }; // kWh per period
  usageThreshold?: Amount; // fees above it are billed before the period ends
}
export interface UserSubscription {
  plan: SubscriptionPlan; // may be one that is no longer offered
  status: UserSubscriptionStatusEnum; // with an authentication still due the app shows "pending"
  endDate?: DateTime; // next billing, or the end of a cancelled one
  isCancelled?: boolean;
  shouldUseExternalBilling?: boolean;
  hasFailedPayment?: boolean; // opens "pay now" at once
  pendingTransaction?: PaymentTransaction | null;
  allowancesUsage?: { ac?: number; dc?: number }; // kWh used
  fees?: {
    totalAmount: { due: Amount };
    baseFeeAmount: { total: Amount };
    personalChargePointFeeAmount: { total: Amount };
    chargingFeeAmount: { total: Amount; paid: Amount; due: Amount };
  };
}
export interface SubscriptionSettings extends PostPaidBilling {
  userSubscription?: UserSubscription | null;
}
export type SubscriptionSettingsAnswer = SubscriptionSettings | []; // []: the operator has no subscriptions
export interface SubscriptionActivation {
  plan: number;
  paymentMethod?: number;
  terms?: TermConsentMap;
} // no paymentMethod: billed outside, or free
export interface SubscriptionSessionHistoryEntry {
  sessionId: number;
  startDate: string;
  name: string; // shown as they stand
  totalAmount: LooseNumber;
  currencyId: LooseNumber;
  operatorCountry?: CountryCode;
  isPaid: boolean;
  totalEnergy: number; // Wh
  totalDuration: number; // seconds
}
export type BillingTypeEnum = 'internal' | 'external';
export interface SubscriptionBillingHistoryEntry {
  id: number;
  creationDate: string; // shown as it stands
  subscriptionPlanName: string;
  totalAmount: LooseNumber;
  currencyId: number;
  operatorCountry?: CountryCode;
  baseFeeAmount?: Amount;
  chargingFeeAmount?: Amount;
  receiptUrl?: Address | null; // PDF
  billingType?: BillingTypeEnum; // absent: no line "paid via"
  paymentMethodType?: PaymentMethodTypeEnum;
  paymentDetails?: {
    methodType?: PaymentMethodTypeEnum;
    cardNetwork?: PaymentMethodCardNetworkEnum;
    bankTransferType?: BankTransferTypeEnum;
    name?: string;
  };
  paymentMethodLast4?: string;
}

export type IdTagPayment = number | 'default' | 'auto' | null; // id of a PaymentMethod (a number, compared exactly), or: last used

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
export interface ContractCertificateRequest {
  // PCID
  id: number;
  pcId: string; // 17 or 18 letters and digits
  name?: string; // at most 50 characters
  vehicleType?: PcIdVehicleTypeEnum;
  idTags?: Emaid[];
}
export interface Emaid {
  // can be deleted unless active; reissued unless active for more than five days
  id: number;
  name?: string | null;
  status?: RfidCardStatusEnum;
  expireAt?: DateTime | null;
  paymentMethod?: IdTagPayment;
}

export type TermConsentMap = Record<string, boolean>; // version_id → accepted

export interface Term {
  // one version of a document
  version_id: number;
  type: TermType;
  title: string;
  subtitle?: string | null;
  consent_type: TermConsentType; // "explicit": a box to tick
  consent_request?: string; // its label
  is_required?: boolean; // it must be ticked
  is_checked_by_default?: boolean;
  consent_required: boolean; // this user has yet to answer; "signup" and "marketing" then come before anything else
  show_on_signup?: boolean; // "marketing": also shown at sign-up
  version_summary?: Html | null; // what changed
  urls: Partial<Record<LanguageTag, Address>>; // the document, HTML; a missing language shows "not available"
}
export interface OperatorContent {
  customMenuItems?: { id: number; text?: string; url?: Address }[]; // drawer
  helpCenter?: { phone?: string; email?: string }; // {} and no faq: no help tab
  faq?: { title: string; text?: Html }[];
}

export interface EmbeddedApp {
  id: number;
  trigger?: EmbeddedWebAppTrigger | null; // null: opened only by links to its url
  url: Address; // base address of its page; matched by links, one trailing "/" ignored
  closeUrl?: Address | null;
  backUrl?: Address | null; // reaching exactly this address ends it
  navigationType?: EmbeddedWebAppNavigationType; // button that leaves it
  buttonLabel?: Texts; // on_evse_custom_button: required, or no button; on_subscription_cancel: in place of "cancel"
  userGroupIds?: number[];
  subscriptionPlanIds?: number[]; // only for these; [] or absent: for all
}

export type DateFormatTypes = // pattern
  | 'DATE_FORMAT_Y_M_D_DASH' // yyyy-MM-dd, also when absent or unknown
  | 'DATE_FORMAT_D_M_Y_DASH' // dd-MM-yyyy
  | 'DATE_FORMAT_D_M_Y_DOT' // dd.MM.yyyy
  | 'DATE_FORMAT_D_M_Y_SLASH' // dd/MM/yyyy
  | 'DATE_FORMAT_M_D_Y_SLASH' // MM/dd/yyyy
  | 'DATE_FORMAT_Y_M_D_SLASH'; // yyyy/MM/dd
export type TimeFormatTypes =
  | 'TIME_FORMAT_AM_PM' // hh:mm a, also when absent or unknown
  | 'TIME_FORMAT_24_HOURS'; // HH:mm
export type SeparatorName = 'comma' | 'dot' | 'space' | 'apostrophe'; // "," "." " " "'"; anything else: not set
