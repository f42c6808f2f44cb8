import type {
  PaymentMethodTypeEnum,
  BankTransferTypeEnum,
  WalletTypeEnum,
  SessionStatusEnum,
  PaymentStatusEnum,
  StopReasonEnum,
  FailureReasonEnum,
  ChargingSessionPaymentMethodTypeEnum,
  PaymentSessionMethodType,
  SessionChargingPeriodStateEnum,
  SmartChargingModeEnum,
  SmartChargingScheduleTypeEnum,
  AllowedSmartChargingModesEnum,
  PersonalChargePointSmartChargingModeEnum,
  PersonalChargePointStatusEnum,
  PersonalEVSEStatusEnum,
  FirmwareUpdateExecutionStatuses,
  EVSEStatusEnum,
  EvseConnectorStatusEnum,
  ConnectorTypeEnum,
  ElectricityTypeEnum,
  CurrentElectricityType,
  ReservationStatus,
  QrCodePrefixRoamingEnum,
  PriceTypeEnum,
  PersonalTypeEnum,
  DayOfWeekEnum,
} from '../enumerations';
import type { PriceComponentTypeEnum } from '../tariff_vocabulary';
import type { CountryCode, DateTime, Address, Html, Amount, LooseNumber } from './forms';
import type { ErrorBody, PaymentTransaction } from './account';

export type Day = string; // "2026-12-26"
export type TimeOfDay = string; // "07:30", local to the charger; readers also take "07:30:00"
export type SessionId = string; // decimal digits: "48120"
export type LocationId = number;
export type EvseId = number; // `id` of a public or a home EVSE
export type ChargerId = number; // `id` of a home charger
export type TariffId = number;
export type CurrencyId = number;

export interface Pin {
  id: LocationId;
  geo: string; // "52.5163,13.3777": latitude, longitude
  av?: string; // "3,1,0": EVSEs available, in use, unknown; only with `includeAvailability`
  currentTypes?: CurrentElectricityType; // only with `withCurrentTypes`
  pin_image_id?: number | null; // own picture of this pin
}

export type PinImages = Record<string, { url?: Address }>; // key: pin image id

/** What the user filters by. Only members that filter are there; each goes out under its own name. */
export interface MapFilterValues {
  plug_type?: ConnectorTypeEnum[];
  current_type?: ElectricityTypeEnum; // missing: both
  min_power?: number; // whole kW, from 1
  free_only?: true;
  cable_only?: true;
  networks?: false; // false hides roaming networks
  openOnly?: true;
}

/** Which filters the operator offers. */
export interface MapFiltersConfiguration {
  enabled_filters: {
    connector_type: boolean;
    networks: boolean;
    openOnly: boolean;
    current_type: boolean;
    cable_only: boolean;
    free_only: boolean;
    power: boolean;
  };
  config_values: { max_power?: number }; // kW, top of the slider; 350 when missing
}

export interface LocationsRequest {
  locations: Record<string, ''>;
} // key: location id as text

export interface LocationsAnswer {
  locations: LocationDetails[];
  tariffs: Tariff[];
} // `tariffs`: all that the EVSEs name

export interface LocationDetails {
  id: LocationId;
  name: string;
  description?: string | null; // second line: the address
  location: string; // "52.5163,13.3777"
  zones: LocationZone[];
  what3words_address?: string | null;
  detailed_description?: Html | null; // above the opening hours
  additional_description?: Html | null; // below the EVSEs
  /** Shown in the order sent; [] = closed that day; missing or {} = no section. */
  workingHours?: Partial<
    Record<
      'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday' | 'saturday' | 'sunday',
      { start: TimeOfDay; end: TimeOfDay }[]
    >
  >;
  images?: Address[] | null;
  location_image?: Address | null; // picture in the pin's callout
  detailsCacheTimestamp?: DateTime; // set by the app, never sent
  lastLocationChangedSocketTimestamp?: DateTime; // set by the app, never sent
}

export interface LocationZone {
  title?: string | null;
  description?: string | null;
  evses: EvseDetails[];
}

export interface EvseDetails {
  id: EvseId;
  identifier: string; // printed on the charger; a session's `evseId` equals it exactly
  emi3Identifier?: string | null; // "DE*ABC*E400123"
  label?: string | null; // short name: "Left"
  status?: EVSEStatusEnum; // missing reads as "out of order"
  isAvailable: boolean; // can take a new session
  isTemporarilyUnavailable: boolean;
  isLongTermUnavailable: boolean;
  reservationId: number | null; // reservation held on it now
  canReserve: boolean;
  tariffId: TariffId | null; // null: free
  operatorId: number | null; // compared with the profile's `operatorId`
  managedByOperator: boolean; // false: the app shows `operatedBy` in place of the start controls
  operatedBy: string | null; // must be null, not missing, on own EVSEs: cards can be read only there
  roamingEvseId: string | null; // the same
  corporateBillingAsDefaultPaymentMethod: number | null; // id of a `PaymentMethod`
  currentType: ElectricityTypeEnum;
  maxPower: number; // W
  connectors: EvseConnector[];
  hasSmartCharging: boolean; // with price type "optimised": off-peak start offered
  dlmEnabled: boolean; // with "optimised dynamic pricing": optimised start offered
  midMeterCertificationEndYear?: number | null;
  startedAt?: DateTime | null; // start of the session now on it
  socPercent?: number | null; // battery of the car now on it, %
}

export interface EvseConnector {
  name: string;
  status: EvseConnectorStatusEnum;
  icon?: ConnectorTypeEnum;
}

/** Answer to a typed or scanned charger code. */
export interface EvseLookupResult {
  locations: LocationDetails[]; // exactly one when found, [] when not
  tariffs: Tariff[];
  evseIdentifier?: string; // `identifier` of the EVSE that was meant
  personalChargePoint?: { status: 'own' | 'other'; asset: { id: ChargerId; name: string } }; // only for a home charger
}

export interface RoamingQrPrefix {
  type: QrCodePrefixRoamingEnum;
  strip_prefix: string;
  append_prefix?: string;
}

export interface FavoriteEntry {
  id: LocationId;
  evseIds: EvseId[];
  isFavorite: boolean;
} // `isFavorite`: the location itself

export interface ActiveReservation {
  id: number;
  evseId: EvseId;
  evseIdentifier: string; // finds the location
  status: ReservationStatus; // only "active" and "queued" count as held
  reservedAt?: DateTime; // missing while queued
  periodMinutes?: number;
}

/** At most one of the two is there; {} = nothing held. The app lays `queued` over `reservation`. */
export interface ActiveReservationAnswer {
  reservation?: ActiveReservation;
  queued?: ActiveReservation;
}

export interface ReservationQueueInfo {
  reservationsCount: number;
  userReservationIndex: number | null; // reservations before the user's; 0 = next; null = the user is not in it
}

export interface ChargingSession {
  id: SessionId;
  status: SessionStatusEnum;
  isPersonal: boolean; // at a home charger
  evseId: string; // `identifier` of its EVSE, not `id`
  evseStatus?: EVSEStatusEnum;
  locationId: LocationId | null; // null only at a home charger without location
  summarySeen: boolean; // true keeps it out of the running sessions
  startedAt?: DateTime | null;
  stoppedAt?: DateTime | null;
  stopReason?: StopReasonEnum | null;

  // figures
  power: number; // W now
  powerAvg?: number; // W
  energy: number; // Wh
  duration: number; // seconds charged
  totalDuration?: number; // seconds plugged in; shown for home sessions
  idlePeriod?: number; // seconds
  carBatteryPercent?: number | null;
  powerStats?: { history: PowerSample[] };
  signedData?: { meterStopSignedValue?: string | null; publicKey?: string | null } | null;

  // price
  currencyId: CurrencyId;
  currency: { id: CurrencyId; code: string }; // code: "EUR"
  operatorCountry: CountryCode;
  totalAmount: Amount;
  totalAmountWithoutTax?: Amount; // shown while running when prices exclude tax
  amount?: Amount; // history list: the session's cost
  arePricesTaxInclusive?: boolean; // exactly false: prices exclude tax
  taxName?: string | null; // "VAT"
  pricingSection?: PricingSection; // only with `arePricesTaxInclusive` false
  chargingPeriods?: ChargingPeriod[];
  lastPeriod?: { state: SessionChargingPeriodStateEnum; maxAllowanceWh?: number; freeEnergyWh?: number } | null;
  isUsingChargingAllowance?: boolean; // draws on a subscription's allowance
  freeEnergyWh?: number; // Wh covered by it

  // idle fees
  idleFeeEligible: boolean;
  idleGraceMinutesLeft?: LooseNumber | null; // missing: the tariff's `idleFeeGracePeriodMinutes`
  idlePricingPeriodInMinutes?: number; // length of one billed period
  idleFeePrice?: Amount; // per billed period
  totalBillableIdleMinutes?: number; // price type "standard": number of billed periods
  totalIdlePrice?: Amount;

  // control
  isRemoteStopSupported?: boolean; // exactly false: can't be stopped from the app
  isRemoteStopEnabled?: boolean; // picks the text for status "unknown"
  isOptimized?: boolean;
  optimizedChargingSavings?: Amount;
  smartCharging?: SmartChargingConfiguration | null;
  smartChargingSchedule?: SmartChargingScheduleEntry[] | null;
  isExtending?: boolean;
  isExtended?: boolean;

  // payment
  paymentStatus: PaymentStatusEnum;
  amountDue: LooseNumber; // major unit
  paymentMethodType?: ChargingSessionPaymentMethodTypeEnum | null;
  paymentMethodId?: number | null;
  paymentDetails?: {
    type?: PaymentSessionMethodType;
    methodType?: PaymentMethodTypeEnum;
    methodId?: number | null;
    walletType?: WalletTypeEnum | null;
  } | null;
  bankTransferType?: BankTransferTypeEnum | null;
  isBalancePaymentPending?: boolean;
  canChangePaymentMethod?: boolean;
  scaPendingTransaction: PaymentTransaction | null; // null, never missing
  failureReason?: string | null; // why the payment failed, ready to show
  paymentReference?: string; // pay answer, SEPA: client secret of the transfer
  paymentRedirectUrl?: Address; // pay answer, PSE: the bank's page
  paymentSuccessUrl?: Address; // pay answer, PSE: where that page ends
  isProcessingBankTransfer?: boolean; // set by the app, never sent

  // home sessions only
  isOwner?: boolean; // the reader started it; missing counts as true
  memberName?: string | null; // who charges, for the charger's owner
  randomisedDelay?: number; // seconds
  electricityCost?: LooseNumber | null; // at a charger without tariff
  electricityCostCurrencyId?: CurrencyId | null;
  canToggleReimbursementEligibility?: boolean;
  reimbursementEligibility?: boolean;
  hasThirdPartyElectricityCostIntegrationEnabled?: boolean;
}

export interface PowerSample {
  timestamp: DateTime;
  value: LooseNumber;
} // kW (not W)

export interface SmartChargingScheduleEntry {
  timestamp: DateTime;
  type: SmartChargingScheduleTypeEnum;
  limit?: number;
} // holds until the next entry; limit in kW, 0 = no charging

export interface ChargingPeriod {
  startedAt: DateTime;
  state: SessionChargingPeriodStateEnum | 'waiting_for_start' | 'waiting_for_lock';
  durationInSeconds?: number;
  amount: Amount;
  freeEnergyWh?: number;
}

export interface PricingSection {
  connectionFee: Amount;
  durationCharges: Amount;
  idleFee: Amount;
  energyCharges: Amount;
  subtotal: Amount;
  tax: { rate: number; amount: Amount };
  total: Amount; // rate in %
}

export interface OngoingSessionGroup {
  locationId: LocationId;
  sessions: ChargingSession[];
}

export interface SessionHistoryPage {
  data: { session: ChargingSession; address?: string | null }[];
  lastPage: LooseNumber;
}

export interface SessionStats {
  totalCost: { amount: Amount; currencyId: CurrencyId; operatorCountry: CountryCode };
  energy: { all_kwh: string; personal_kwh: string; public_kwh: string }; // ready to show: "412.6 kWh"
}

/** Body of the start and of the check before it. */
export interface StartSessionPayload {
  evseId: EvseId;
  paymentMethodId?: number | 'bank_transfer' | 'wallet'; // missing: the balance pays
  walletType?: WalletTypeEnum; // only with "wallet"
  bankTransferType?: BankTransferTypeEnum; // only with "bank_transfer"
  smartCharging?: // never in the check
    | { enabled: false } // boost
    | { enabled: true; mode: 'optimised_dynamic_pricing' }
    | { enabled: true; mode: 'optimised_off_peak_dynamic_pricing'; top_up_kwh: number; charge_by_time: TimeOfDay };
}

/** Body of a refused start, check or PATCH; the app adds the HTTP status and calls it `SessionStartError`. */
export interface SessionRefusal extends ErrorBody {
  errorType?: FailureReasonEnum; // only "pre_authorization_failed" is read, with 405 and 406
  sessionId?: SessionId; // 402: the unpaid session
}

export interface Tariff {
  id: TariffId;
  priceType: PriceTypeEnum;
  currencyCode: string; // "EUR"; finds the `Currency`
  currencyId: CurrencyId;
  operatorCountry: CountryCode;
  arePricesTaxInclusive?: boolean;
  isAdHoc: boolean; // guests may start
  description?: Html | null;
  additionalInformation?: Html | null;
  learnMoreUrl?: Address | null;
  preAuthorizeAmount?: Amount | null;
  adHocPreAuthorizeAmount?: Amount | null;

  // by price type, see the table below
  connectionFee?: Amount | null;
  minPrice?: Amount | null;
  priceForSession?: Amount | null;
  priceForEnergy?: LooseNumber | null; // per kWh; major unit
  priceForEnergyAtDay?: Amount | null;
  priceForEnergyAtNight?: Amount | null;
  priceForEnergyWhenOptimized?: Amount | null;
  priceForDuration?: Amount | null; // per `pricingPeriodInMinutes`
  priceForDurationAtDay?: Amount | null;
  priceForDurationAtNight?: Amount | null;
  pricingPeriodInMinutes?: number | null;
  durationFeeGracePeriod?: number | null; // minutes
  durationFeeFrom?: TimeOfDay | null;
  durationFeeTo?: TimeOfDay | null;
  priceForIdle?: Amount | null; // per minute
  priceForIdleAtDay?: Amount | null;
  priceForIdleAtNight?: Amount | null;
  idleFeeGracePeriodMinutes?: number | null;
  dayTariffStart?: TimeOfDay | null;
  nightTariffStart?: TimeOfDay | null;
  powerLevels?: PowerLevel[]; // lowest first, at least two
  regularUseMinutes?: number | null; // before the excess price
  standardTariffFeePerKwh?: Amount | null;
  standardTariffIdleFee?: Amount | null; // per `pricingPeriodInMinutes`
  standardTariffDurationFee?: Amount | null;
  standardTariffDurationLastUnit?: number | null; // number of periods the duration fee is charged for
  pricePeriods?: unknown[]; // handed on, not read; prices come from the price-period requests
  optimisedTariffStart?: TimeOfDay | null; // off-peak window
  optimisedTariffEnd?: TimeOfDay | null;
  defaultChargeByTime?: TimeOfDay | null;
  defaultTopUpKwh?: number | null;
  referenceRange?: number | null; // km per kWh
  optimisedLabel?: string | null; // the operator's name for optimised charging: "ECO"
  peakHoursLabel?: string | null;
  offPeakHoursLabel?: string | null;
  pricingBasedTouPeriods?: TouPeriodGroup[];
  pricingElements?: Record<string, PricingElement[]>; // key: a `PriceComponentTypeEnum` value, any letter case
}

export interface PowerLevel {
  max_power_kw: LooseNumber;
  average_power_kw: LooseNumber;
  price_per_minute: Amount;
  excess_use_price_per_minute?: Amount; // peak power levels only
}

export interface TouPeriodGroup {
  startDate?: Day | null; // first day
  endDate?: Day | null; // first day after the last
  dayOfWeek?: DayOfWeekEnum[] | null; // missing or []: every day
  periods: TouPeriod[];
}

export interface TouPeriod {
  startTime: TimeOfDay;
  endTime: TimeOfDay;
  priceComponents: PriceComponent[];
} // end excluded, "00:00" = end of the day

export interface PriceComponent {
  type: PriceComponentTypeEnum;
  price: Amount; // ENERGY per kWh, TIME and IDLE per hour, FLAT and FLAT_TOU per session
  step_size?: number;
  gracePeriodInSeconds?: number;
}

export interface PricingElement {
  priceComponents?: PriceComponent[];
  restrictions?: PricingRestrictions | null;
} // only the first component is shown

export interface PricingRestrictions {
  start_time?: TimeOfDay;
  end_time?: TimeOfDay;
  start_date?: Day;
  end_date?: Day;
  day_of_week?: DayOfWeekEnum[];
  min_duration?: number;
  max_duration?: number; // seconds; a free element with `max_duration` is a grace period
  min_energy?: number;
  max_energy?: number; // kWh; a free element with `min_energy` is an energy grace
  min_kwh?: number;
  max_kwh?: number; // kWh; same bounds, but never read as grace
  min_current?: number;
  max_current?: number; // A
  min_power?: number;
  max_power?: number; // kW
  min_soc?: number;
  max_soc?: number; // %
  reservation?: boolean | 'RESERVATION' | 'RESERVATION_EXPIRES'; // true: during, false: outside a reservation
  min_restrictions_duration?: number; // seconds all other restrictions must hold
}

/** Energy prices of an EVSE with price type "energy tou": one of two forms. */
export type TouPricePeriods = TouPricePeriod[] | GranularTouPricePeriods;
export interface TouPricePeriod {
  startsAt: DateTime;
  endsAt: DateTime;
  pricePerKwh: Amount;
} // `endsAt` excluded
export interface GranularTouPricePeriods {
  granularity?: number;
  periods: { atDay: Day; atTime: TimeOfDay; pricePerKwh: Amount }[];
} // granularity: minutes, 60 when missing

/** One period of one day of a "standard_tod" tariff. */
export interface TariffPricePeriod {
  startTime: TimeOfDay;
  endTime: TimeOfDay;
  connectionFee?: Amount;
  energyPerKwh?: Amount;
  duration?: { billableUnit: number; fee: Amount }; // billableUnit: minutes
  idle?: { billableUnit: number; fee: Amount };
}

export interface OptimisedPricePeriods {
  pricePeriods: { start: TimeOfDay; end: TimeOfDay; price: LooseNumber }[];
} // off-peak: price below the tariff's `thresholdPriceForEnergy`

export interface OffPeakSettings {
  maxPower: number;
} // kW (not W)

export interface PersonalChargePoint {
  id: ChargerId;
  name: string;
  photo?: Address | null;
  isOwner: boolean; // false: shared with the reader
  ownerName?: string | null;
  status: PersonalChargePointStatusEnum;
  operatorCountry: CountryCode;
  location_id: LocationId | null; // public location it belongs to
  location?: { latitude: LooseNumber; longitude: LooseNumber } | null;
  timezone?: string | null; // a `Timezone` name
  postcode?: string | null;
  evses: PersonalChargePointEvse[]; // only the first one is shown
  sharing?: { qrLink: Address } | null; // there when it may be shared
  subscription?: { subscriptionRequired: boolean; subscriptionPlanIds: number[] } | null;
  ownerHasActiveSubscription?: boolean;
  isExternallyManaged?: boolean; // steered by an outside energy service
  noticeText?: { locale: string; value: string }[] | null; // shown with `isExternallyManaged`
  user_manual_url?: Address | null;
  isTamperDetectionNotifications?: boolean;
  has_electricity_tax_reimbursement?: boolean;
  last_month_energy_kwh?: LooseNumber | null;
  last_month_electricity_cost?: LooseNumber | null;
  electricity_cost_currency_id?: CurrencyId | null; // without it no price table

  // firmware
  isFirmwareUpdatesSupported?: boolean;
  firmware_version?: string | null;
  isFirmwareUpdating?: boolean;
  latestFirmwareUpdateExecution?: { status: FirmwareUpdateExecutionStatuses; finishedAt?: DateTime | null } | null;

  // settings
  requires_authorization: boolean; // a plugged-in car waits for a tap in the app
  enable_keep_awake?: boolean;
  randomised_delay_enabled?: boolean;
  light_intensity?: number; // 5, 20, 50
  is_light_intensity_supported?: boolean;
  connector_lock?: boolean;
  is_connector_lock_supported?: boolean;
  is_max_current_supported?: boolean;
  max_current_a?: number; // A
  allowed_min_current_a?: number;
  allowed_max_current_a?: LooseNumber;
  min_charging_current?: number; // A while keep-awake is on, 6 to 12
  ble_provisioning_settings?: BleProvisioningSettings | null;

  // smart charging
  smart_charging_enabled?: boolean; // may be used at all
  smart_charging?: SmartChargingConfiguration | null; // standing setting
  allowed_smart_charging_modes?: AllowedSmartChargingMode[];
  track_electricity_cost?: ElectricityCostWindow[];
  isElectricityCostTrackingAvailable?: boolean;
}

/** Wi-Fi set-up over Bluetooth is offered when `prefix` and `pop` are not null. `pop` is a secret: never logged. */
export interface BleProvisioningSettings {
  prefix: string | null;
  pop: string | null;
  provisioning_timestamp?: DateTime | null;
}

export interface PersonalChargePointEvse {
  id: EvseId;
  identifier: string;
  emi3Identifier?: string | null;
  status: PersonalEVSEStatusEnum; // as the reader sees it
  tariff?: PersonalTariff | null;
  session?: ChargingSession | null; // running, or just ended
}

export interface PersonalTariff {
  id: TariffId;
  type: PersonalTypeEnum;
  currencyId: CurrencyId;
  operatorCountry: CountryCode;
  pricing: {
    // missing or 0: no row
    connectionFee?: Amount;
    minPrice?: Amount;
    pricePerSession?: Amount;
    idleFeePerMinute?: Amount;
    idleFeeGracePeriodMinutes?: number;
    durationFeeGracePeriod?: number;
    pricePeriodInMinutes?: number;
    pricePerPeriod?: Amount;
    pricePerKwh?: Amount; // "optimised dynamic pricing": the boost price
    dayPricePerPeriod?: Amount;
    nightPricePerPeriod?: Amount;
    dayPricePerKwh?: Amount;
    nightPricePerKwh?: Amount; // "duration+energy time of day"
    priceForEnergyAtDay?: Amount;
    priceForEnergyAtNight?: Amount;
    peakHoursLabel?: string;
    offPeakHoursLabel?: string;
    optimisedTariffStart?: TimeOfDay;
    optimisedTariffEnd?: TimeOfDay; // "optimised": off-peak window
    thresholdPriceForEnergy?: Amount;
    priceForEnergyWhenOptimized?: Amount; // "optimised dynamic pricing"
    multiIdleFee?: { feePerUnit: Amount }[]; // first step read
    multiPricePerDuration?: { feePerUnit: Amount; lastUnit?: number }[]; // "standard"
    multiPricePerKwh?: { feePerKwh: Amount }[]; // "standard"
    regularUsePeriod?: number; // minutes
    peakPowerLevels?: {
      peakPowerUpToKw: LooseNumber;
      regularPricePerMinute: Amount;
      excessUsePricePerMin: LooseNumber;
    }[]; // "peak power levels"
    averagePowerLevels?: { averagePowerUpToKw: LooseNumber; pricePerMinute: LooseNumber }[];
  };
}

/** A charger's standing setting (`smart_charging`) and a session's own (`smartCharging`). */
export interface SmartChargingConfiguration {
  enabled?: boolean;
  mode?: PersonalChargePointSmartChargingModeEnum | SmartChargingModeEnum;
  start_time?: TimeOfDay | null;
  end_time?: TimeOfDay | null; // "schedule"
  target_charge?: { min_kwh?: LooseNumber; max_kwh?: LooseNumber | null; departure_time?: TimeOfDay | null } | null;
  use_solar?: boolean;
  max_current_from_grid_a?: LooseNumber; // A; sent as text
  solar_stable_time_sec?: LooseNumber; // seconds; sent as text
  use_all_generated_solar?: 0 | 1 | 2; // 1 yes, 2 no; in mode defaults 0 or missing = not on offer
  location?: string; // price area, "nord-pool-dayahead-prices"
  max_price?: Amount; // per kWh, "agile-octopus"
  off_peak_start_time?: TimeOfDay;
  off_peak_end_time?: TimeOfDay;
  dynamic_rates_integration_id?: LooseNumber; // key of the chosen tariff
}

export interface AllowedSmartChargingMode {
  mode: AllowedSmartChargingModesEnum; // others may come: listed without a form
  defaults?: SmartChargingConfiguration & { locations?: ChoiceOption[] };
  dynamic_tariffs?: ChoiceOption[]; // "agile-octopus": without any the mode is not offered
  off_peak_tariffs?: ChoiceOption[]; // "octopus-go": the same
}

export interface ChoiceOption {
  key: LooseNumber;
  label: string;
} // label shown as it comes

export interface ElectricityCostWindow {
  start_time: TimeOfDay;
  end_time: TimeOfDay;
  price: Amount;
} // per kWh; two windows fill the day, one with start = end covers it

/** PATCH body of a home charger: only what changes. A photo goes alone, as multipart part "photo" (image/jpeg). */
export interface PersonalChargePointUpdate {
  name?: string;
  timezone?: string;
  postcode?: string;
  location?: { latitude: string; longitude: string }; // 8 decimals: "52.51630000"
  requires_authorization?: boolean;
  light_intensity?: number;
  connector_lock?: boolean;
  max_current_a?: number | null;
  min_charging_current?: number | null;
  enable_keep_awake?: boolean;
  old_pin?: LooseNumber;
  new_pin?: LooseNumber;
  smart_charging?: SmartChargingConfiguration;
  track_electricity_cost?: ElectricityCostWindow[]; // [] clears
  dynamic_rates_integration_id?: number; // sent beside `smart_charging`, comes back inside it
}

export interface PersonalChargePointShare {
  id: number;
  userName: string;
  isPending: boolean;
  sharedOn: string;
} // `sharedOn` ready to show: "26 Dec 2026"

export interface Timezone {
  name: string;
  nameWithOffset: string;
} // "Europe/Berlin", "Europe/Berlin (UTC+01:00)"

export interface SecurityEvent {
  timestamp?: DateTime;
}

export interface UnlockConnectorResult {
  unlocked: boolean;
  failReason?: 'NotSupported' | 'UnlockFailed' | null;
}

export interface InstallerChargePoint {
  id: ChargerId;
  name: string;
  photo?: Address | null;
  status: PersonalChargePointStatusEnum;
  bleName: string; // Bluetooth name, 22 hexadecimal digits
  evses: {
    identifier: string;
    maxPower?: number;
    currentType: ElectricityTypeEnum;
    connectors: Pick<EvseConnector, 'icon' | 'name'>[];
  }[]; // W

  // only after the PIN was accepted
  ble_provisioning_settings?: BleProvisioningSettings | null;
  requires_authorization?: boolean;
  light_intensity?: number;
  max_current_a?: number;
  allowed_min_current_a?: number;
  allowed_max_current_a?: LooseNumber;
  min_charging_current?: number;
  enable_keep_awake?: boolean;
  ble_installer?: {
    not_configured: boolean;
    main_fuse_limit?: number | null; // A
    use_ctclamp?: boolean;
    ctclamp_value?: { value?: number; timestamp?: string } | null; // `timestamp` shown as it comes
  };
}

/** PATCH body: what changes, and always the PIN. */
export interface InstallerChargePointUpdate {
  pin: string;
  requires_authorization?: boolean;
  light_intensity?: number;
  max_current_a?: number;
  min_charging_current?: number;
  enable_keep_awake?: boolean;
  ble_installer?: { main_fuse_limit: number; use_ctclamp: boolean };
}
