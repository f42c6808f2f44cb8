/*
 * Describes the configuration of one operator in one country: its settings, payment offers, legal
 * terms and content. `World.operators` holds one such object per country code, and requests are
 * matched to one by country. What belongs to a single user or device is left out of these types
 * and kept elsewhere in the world.
 */
import type {
  AutoChargeSettings,
  BankListEntry,
  BrandSettings,
  CountryCode,
  CrossOperatorSettings,
  EmbeddedApp,
  GlobalSettings,
  InvoiceDetails,
  LocalizationSettings,
  LoginAndSignupSettings,
  MapFiltersConfiguration,
  MapSearchSettings,
  OperatorContent,
  Partner,
  PaymentSettings,
  PersonalChargingSettings,
  PostPaidBilling,
  PriceFieldsFormatter,
  ProfileFields,
  RoamingQrPrefix,
  SubscriptionPlan,
  Term,
  TopUpPackage,
  TopUpStatus,
} from '@/backend_client';

/** What the operator has decided for one of its countries. */
export interface Operator {
  id: number;
  name: string;
  country: CountryCode;
  countryName: string;
  timeZone: string;
  /**
   * Key into `World.currencies`; new accounts and new sessions take their currency from here.
   */
  currencyId: number;

  global: GlobalSettings;
  localization: LocalizationSettings;
  /**
   * The link is left out because it belongs to a device: `World.loginLinks` holds it.
   */
  login: Omit<LoginAndSignupSettings, 'activeLoginLink'>;
  profileFields: ProfileFields;
  personalCharging: PersonalChargingSettings;
  autoCharge: AutoChargeSettings;
  brand: BrandSettings;
  mapSearch: MapSearchSettings;
  mapFilters: MapFiltersConfiguration;
  roamingQrPrefixes: RoamingQrPrefix[];
  /** Of the other operators whose chargers stand on the map, by their ids. */
  crossOperator: Record<string, CrossOperatorSettings>;

  payments: PaymentSettings;
  priceFields: PriceFieldsFormatter;
  banks: BankListEntry[];
  topUpPackages: TopUpPackage[];
  /**
   * The chosen package differs by user, so it is `User.autoTopUpPackageId` that records it.
   */
  topUp: Omit<TopUpStatus, 'autoTopUpPackage'>;
  /** Credit for each voucher code. */
  vouchers: Record<string, number>;
  plans: SubscriptionPlan[];
  postPaidBilling: PostPaidBilling;
  invoice: Pick<InvoiceDetails, 'fields' | 'detailsRequired'>;
  partners: Partner[];

  terms: Term[];
  content: OperatorContent;
  embeddedApps: EmbeddedApp[];
}
