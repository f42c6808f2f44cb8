/*
 * Holds the settings of one operator in two countries and hands them out as fresh records. The
 * German record is written out in full, and the British one starts as a spread of it and replaces
 * what differs, so both carry the same `id` and are told apart by `country`. Spreads are shallow:
 * a nested object that the British record doesn't replace is the very same object until
 * `operators()` clones each record. Cloning also means that the records must stay plain data,
 * because `structuredClone` throws on a function.
 */
import type { Country, GlobalFeatures, InvoiceFieldSpec, PaymentSettings, ProfileFields } from '@/backend_client';
import { HERE } from '../http/HERE';
import type { Operator } from '../world/Operator';
import { OWN_OPERATOR, PARTNER_OPERATOR } from './locations';
import { plans } from './plans';
import { NEWS_TERM, partnerTerms, terms } from './terms';

/**
 * Both operators offer this list in this order, because the British `global` block is spread from
 * the German one and doesn't replace it. Germany is the only entry with subdivisions, and it has
 * four of them. The others carry an empty array rather than no `states` at all, so code that loops
 * over the states needs no check for a missing value.
 */
const countryList: Country[] = [
  {
    key: 'DE',
    label: 'Germany',
    states: [
      { key: 'BE', label: 'Berlin' },
      { key: 'BB', label: 'Brandenburg' },
      { key: 'HH', label: 'Hamburg' },
      { key: 'SN', label: 'Saxony' },
    ],
  },
  { key: 'GB', label: 'United Kingdom', states: [] },
  { key: 'AT', label: 'Austria', states: [] },
  { key: 'PL', label: 'Poland', states: [] },
];

/**
 * One object serves both countries. To switch a feature for only one of them, give that record's
 * `global` its own `features` that spreads this object, and spread the inner group too, since a
 * bare replacement would drop all the other switches. The news entries take their version from
 * `NEWS_TERM`, which is 31, so the links end in `31/en` and `31/de` and match those of the
 * marketing term. News starts switched off here, in line with the `false` that `ANSWERED_TERMS`
 * holds for that version.
 */
const features: GlobalFeatures = {
  personalCharging: { isEnabled: true, isPinChangeEnabled: true, canRemoveCharger: true },
  qrScanner: { isQRCodeFallbackSearchEnabled: true, isRoamingQRCodePrefixesEnabled: true },
  pins: { pinsLimit: 500, isPinsAvailabilityEnabled: true, isGroupingEnabled: true, showSocOnEVSE: true },
  sessions: {
    isShowPowerEnabled: true,
    isShowEnergyEnabled: true,
    isShowDurationEnabled: true,
    isShowAmountEnabled: true,
  },
  reservations: { isEnabled: true, reservationMinutes: 15, isQueueEnabled: false },
  payments: { isBalanceEnabled: true },
  subscriptions: { isEnabled: true },
  vouchers: { isEnabled: true },
  autoCharge: { isEnabled: true },
  plugAndCharge: { isMOEnabled: true },
  rfids: { isAddByNumberEnabled: true },
  receipts: { canAdHocSkipEmail: true },
  terms: { isTOUEnabledForUnregisteredUsers: true },
  userSettings: {
    newsAndPromoVersionId: NEWS_TERM,
    isReceiveNewsAndPromoEnabled: false,
    newsAndPromoTitles: { en: 'News and offers', de: 'Neuigkeiten und Angebote' },
    newsAndPromoConsents: { en: 'Send me news and offers by e-mail.', de: 'Neuigkeiten und Angebote per E-Mail' },
    newsAndPromoUrls: { en: `${HERE}/documents/terms/${NEWS_TERM}/en`, de: `${HERE}/documents/terms/${NEWS_TERM}/de` },
  },
  electricityTaxReimbursement: { isEnabled: true },
};

/**
 * Most entries under `fields` give the level of one profile field, but
 * `limitChargingWhenProfileIncomplete` holds a mode, so code that walks over `fields` must not
 * take every key for an input. The level `verified` for the e-mail address belongs together with
 * the flag `no_service_if_email_not_verified`: change one and the other has to be looked at as
 * well. Both countries use this object, as the British record doesn't replace it.
 */
const profileFields: ProfileFields = {
  fields: {
    firstName: 'required',
    lastName: 'required',
    email: 'verified',
    phone: 'enabled',
    address: 'enabled',
    city: 'enabled',
    postalCode: 'enabled',
    country: 'enabled',
    state: 'enabled',
    vehicleNo: 'enabled',
    limitChargingWhenProfileIncomplete: 'public_charging_only',
  },
  flags: {
    allow_user_to_add_partner: false,
    no_service_if_email_not_verified: true,
    allow_user_to_export_private_data: true,
    allow_user_to_remove_own_account: true,
  },
  labels: { addPartnerLabel: { en: 'employer', de: 'Arbeitgeber' } },
};

/**
 * The condition under which a field of the invoice form is shown. Its two strings repeat the key
 * `client_type` and the option key `company` from the form below. Nothing ties them together at
 * compile time here, so rename them in both places, or the condition will no longer match any
 * choice.
 */
const company = [{ field: 'client_type', value: 'company' }];
/**
 * The form depends on the kind of client: `required` is keyed by the same words as the options of
 * `client_type`, and a kind that is left out has no demand on it. With the default `individual`,
 * only the client type and the name are marked as required. With `company`, the VAT number and the
 * address are added, and the VAT number's `show` condition is met. The e-mail address has no
 * `required` entry for either kind. The default must remain one of the option keys.
 */
const invoiceFields: Record<string, InvoiceFieldSpec> = {
  client_type: {
    label: 'Invoices for',
    type: 'select',
    required: { individual: 'required', company: 'required' },
    default: 'individual',
    options: { individual: 'A private person', company: 'A company' },
  },
  name: { label: 'Name', type: 'input', required: { individual: 'required', company: 'required' } },
  company_vat_number: { label: 'VAT number', type: 'input', required: { company: 'required' }, show: company },
  address: { label: 'Address', type: 'input', required: { company: 'required' } },
  email: { label: 'E-mail for invoices', type: 'input' },
};

/**
 * The base for both countries. The British record spreads it and puts a complete
 * `paymentProcessor` in place of this one, so no setting of the dummy processor is carried over,
 * while the strategy, the receipt period and the ordering are shared. The numbers under
 * `components` are ranks and not prices: energy comes first, then the connection fee, the idle fee
 * and its grace period. Only the type `duration+energy` has such an entry.
 */
const payments: PaymentSettings = {
  paymentProcessor: { type: 'DummyPayment' },
  strategy: 'bill_after_session',
  receiptIssuePeriod: 'each',
  tariffsOrdering: [
    {
      tariffType: 'duration+energy',
      components: { priceForEnergy: 1, connectionFee: 2, priceForIdle: 3, idleFeeGracePeriodMinutes: 4 },
    },
  ],
};

/**
 * The currency id 1 and the country code recur in the top-up packages and in the call to `plans`,
 * so they have to change together. Ids must not collide with the British ones: packages 1 to 4
 * become 11 to 14 there, which leaves room for ten here. The 14 in `subscriptionPlanIds` is the
 * plan called Basic, from 1 * 10 + 4 in `plans`. A field added here reaches the British record as
 * well, unless that one replaces the block which holds it; `localization`, for one, is replaced
 * whole and so has no `country_subdivisions` there.
 */
const germany: Operator = {
  id: OWN_OPERATOR,
  name: 'Charge Demo',
  country: 'DE',
  countryName: 'Germany',
  timeZone: 'Europe/Berlin',
  currencyId: 1,

  global: {
    translations: {
      defaultLanguage: 'en',
      enabledLanguages: ['en', 'de', 'fr', 'nl', 'pl', 'es-ES', 'tr-TR', 'uk', 'ar', 'he', 'zh-CN'],
      customLocaleCode: null,
    },
    features,
    theme: 'USER_SELECTED',
    countryList,
    region: { latitude: 52.5163, longitude: 13.3777, zoom: 12 },
    defaultUnits: 'metric',
    availableConnectors: ['type2', 'ccs2', 'chademo', 'schuko'],
    oneSignal: { triggers: { startSessionAC: false, startSessionDC: false } },
    notifications: true,
    auth: {
      isLogoutScreenEnabled: false,
      passwordPolicy: { passwordLength: 8, useCapitalLetters: true, useDigits: true, useSpecialCharacters: false },
      thirdParty: { isGoogleEnabled: true, isAppleEnabled: true },
    },
  },
  localization: {
    date_format: 'DATE_FORMAT_D_M_Y_DOT',
    default_time_format: 'TIME_FORMAT_24_HOURS',
    decimals: 1,
    decimal_separator: 'comma',
    thousands_separator: 'dot',
    country_subdivisions: [{ country: 'DE', subdivisionType: 'bundesland' }],
  },
  login: { loginType: 'none', signupUrl: null },
  profileFields,
  personalCharging: {
    onboardingSteps: {
      mainText: { en: 'Charge at home with Charge Demo', de: 'Zu Hause laden mit Charge Demo' },
      isStep3Enabled: true,
    },
    electricityPriceRange: { min: 0.1, max: 0.6 },
  },
  autoCharge: {
    description: {
      en: 'Your car is recognised at our fast chargers as soon as it is plugged in.',
      de: 'Ihr Auto wird an unseren Schnellladern erkannt, sobald es angesteckt ist.',
    },
  },
  brand: { brandScanQrPrefixes: ['https://charge.demo/c/'] },
  mapSearch: { includedRegionCodes: ['de', 'gb'] },
  mapFilters: {
    enabled_filters: {
      connector_type: true,
      networks: true,
      openOnly: true,
      current_type: true,
      cable_only: true,
      free_only: true,
      power: true,
    },
    config_values: { max_power: 300 },
  },
  roamingQrPrefixes: [{ type: 'simple', strip_prefix: 'https://parking.example/qr/', append_prefix: 'DE*CHD*E' }],
  crossOperator: {
    [PARTNER_OPERATOR]: {
      reservations: { isEnabled: false },
      isEnabledForUnregisteredUsers: true,
      terms: partnerTerms(),
    },
  },

  payments,
  // `unitPriceFormatter` itself has no entry: a session's total uses it too, and would get three decimals.
  priceFields: {
    priceForEnergy: 'unitPriceFormatter',
    priceForEnergyAtDay: 'unitPriceFormatter',
    priceForEnergyAtNight: 'unitPriceFormatter',
    priceForDuration: 'unitPriceFormatter',
    priceForIdle: 'unitPriceFormatter',
  },
  banks: [
    { id: 'north', name: 'Northern Savings Bank' },
    { id: 'south', name: 'Southern Savings Bank' },
  ],
  topUpPackages: [
    { id: 1, price: 10, currencyId: 1, operatorCountry: 'DE' },
    { id: 2, price: 25, bonus: 1, currencyId: 1, operatorCountry: 'DE' },
    { id: 3, price: 50, bonus: 4, currencyId: 1, operatorCountry: 'DE' },
    { id: 4, price: 100, bonus: 10, currencyId: 1, operatorCountry: 'DE' },
  ],
  topUp: {
    topUpEnabled: true,
    topUpExternalEnabled: false,
    externalBalanceTopUpUrl: null,
    autoTopUpEnabled: true,
    autoTopUpThreshHold: '5.00',
  },
  vouchers: { 'WELCOME-10': 10, 'SUMMER-25': 25 },
  plans: plans('DE', 1),
  postPaidBilling: { isPostPaidAllowUserToSelectPaymentMethodEnabled: true },
  invoice: { fields: invoiceFields, detailsRequired: false },
  partners: [
    { id: 1, name: 'Spree Logistics' },
    { id: 2, name: 'City Care Services' },
  ],

  terms: terms(),
  content: {
    customMenuItems: [{ id: 1, text: 'Report a charger', url: `${HERE}/documents/report` }],
    helpCenter: { phone: '+49 30 23125 199', email: 'help@charge.demo' },
    faq: [
      {
        title: 'How do I start charging?',
        text: '<p>Plug in the cable, scan the code on the charger and press Start.</p>',
      },
      { title: 'When do I pay?', text: '<p>After each session, with the card or the balance that you chose.</p>' },
      {
        title: 'What is an idle fee?',
        text: '<p>A fee for each minute in which a full car keeps a charger occupied. The app tells you before it starts.</p>',
      },
    ],
  },
  embeddedApps: [
    {
      id: 1,
      trigger: 'on_evse_custom_button',
      url: `${HERE}/embedded/parking`,
      closeUrl: `${HERE}/embedded/parking/done`,
      navigationType: 'close',
      buttonLabel: { en: 'Pay for parking', de: 'Parken bezahlen' },
    },
    {
      id: 2,
      trigger: 'on_subscription_cancel',
      subscriptionPlanIds: [14],
      url: `${HERE}/embedded/cancel`,
      closeUrl: `${HERE}/embedded/cancel/done`,
      navigationType: 'close',
      buttonLabel: { en: 'Leave Basic', de: 'Basic verlassen' },
    },
  ],
};

/** Its settings differ wherever that makes a screen look different. */
const unitedKingdom: Operator = {
  ...germany,
  country: 'GB',
  countryName: 'United Kingdom',
  timeZone: 'Europe/London',
  currencyId: 2,
  global: {
    ...germany.global,
    translations: { defaultLanguage: 'en', enabledLanguages: ['en', 'cy', 'pl'], customLocaleCode: null },
    region: { latitude: 51.4545, longitude: -2.5879, zoom: 12 },
    defaultUnits: 'imperial',
  },
  localization: {
    date_format: 'DATE_FORMAT_D_M_Y_SLASH',
    default_time_format: 'TIME_FORMAT_AM_PM',
    decimals: 1,
    decimal_separator: 'dot',
    thousands_separator: 'comma',
  },
  login: { loginType: 'login_link_and_password', signupUrl: null },
  payments: {
    ...payments,
    bankLogoUrl: `${HERE}/images/bank-logo.png`,
    bankLogoLinks: { en: `${HERE}/bank` },
    paymentProcessor: {
      type: 'Stripe',
      publishableKey: 'pk_test_charge_demo',
      supportsBankTransfers: true,
      supportedBankTransferTypes: ['sepa'],
      supportsApplePay: { top_up: true, session: true },
      supportsGooglePay: { top_up: true, session: true },
    },
  },
  topUpPackages: germany.topUpPackages.map((each) => ({
    ...each,
    id: each.id + 10,
    currencyId: 2,
    operatorCountry: 'GB',
  })),
  topUp: {
    ...germany.topUp,
    topUpExternalEnabled: true,
    externalBalanceTopUpUrl: `${HERE}/bank/top-up?returnUrl=${encodeURIComponent(`${HERE}/bank/top-up/done`)}`,
  },
  plans: plans('GB', 2),
  content: { ...germany.content, helpCenter: { phone: '+44 117 496 0199', email: 'help@charge.demo' } },
};

/** Each country gets copies of the shared records, as a test may change those of only one. */
export const operators = (): Operator[] => [germany, unitedKingdom].map((operator) => structuredClone(operator));
