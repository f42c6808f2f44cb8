import type {
  AuthenticationType,
  BillingSettingsStrategyEnum,
  ConnectorTypeEnum,
  DefaultUnitsEnum,
  PaymentProcessorTypeEnum,
  PriceTypeEnum,
  ReceiptIssuePeriodEnum,
  SsoTypeEnum,
  SubdivisionTypeEnum,
  SupportedBankTransferTypesEnum,
  ThemeEnum,
} from '../enumerations';
import type { Term } from './content';
import type { Address, CountryCode, LanguageTag, LooseNumber, Switch, Texts } from './forms';
import type { ProfileFieldName } from './profile';
import type { ActiveLoginLink, Country } from './start_up';

/** Settings of one operator country; an absent group counts as a group with everything off. */
export interface GlobalSettings {
  // without them the settings count as failed and the app does not start
  translations: {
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
  // in-app push message on the start screen of an AC or DC charger; any true: its switch in the settings
  oneSignal?: { triggers?: Record<'startSessionAC' | 'startSessionDC' | (string & {}), Switch> };
  notifications?: Switch; // push: permission, device report, taps
  auth?: {
    isLogoutScreenEnabled?: Switch; // a screen of its own after signing out
    passwordPolicy?: {
      passwordLength?: number | null; // 6 when absent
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
  // figures of a running session; all off: an empty table
  sessions?: {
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

/** Settings of another operator whose EVSE the user wants to use. */
export interface CrossOperatorSettings {
  reservations?: ReservationSettings; // at the top, not under features
  isEnabledForUnregisteredUsers?: boolean; // true: its terms with consent_required come before a start there
  terms?: Term[];
}

export interface LoginAndSignupSettings {
  loginType?: AuthenticationType; // "none": password
  // with loginType "sso"
  ssoDetails?: {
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
  date_format?: DateFormatTypes;
  default_time_format?: TimeFormatTypes;
  decimals?: number; // of energies and powers; 0 when absent
  decimal_separator?: SeparatorName;
  thousands_separator?: SeparatorName;
  country_subdivisions?: { country: CountryCode; subdivisionType: SubdivisionTypeEnum }[]; // not listed: "state_region"
}

export type DateFormatTypes =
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

export interface AutoChargeSettings {
  description?: Texts; // hint on the list of autocharge ids
}

export interface BrandSettings {
  brandScanQrPrefixes?: string[]; // the charger id follows the prefix, up to "/", "?" or "#"
}

export interface MapSearchSettings {
  includedRegionCodes?: string[]; // place search stays inside these regions
}

export interface PersonalChargingSettings {
  // shown while the user has no home charger; a missing text falls back to the app's own
  onboardingSteps?: {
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

/** Settings of one operator country. */
export interface PaymentSettings {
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
