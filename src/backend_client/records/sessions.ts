import type {
  BankTransferTypeEnum,
  ChargingSessionPaymentMethodTypeEnum,
  EVSEStatusEnum,
  PaymentMethodTypeEnum,
  PaymentSessionMethodType,
  PaymentStatusEnum,
  PersonalChargePointSmartChargingModeEnum,
  SessionChargingPeriodStateEnum,
  SessionStatusEnum,
  SmartChargingModeEnum,
  SmartChargingScheduleTypeEnum,
  StopReasonEnum,
  WalletTypeEnum,
} from '../enumerations';
import type {
  Address,
  Amount,
  CountryCode,
  CurrencyId,
  DateTime,
  EvseId,
  LocationId,
  LooseNumber,
  SessionId,
  TimeOfDay,
} from './forms';
import type { BankListEntry, PaymentTransaction } from './money';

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
  value: LooseNumber; // kW (not W)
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

/** Holds until the next entry. */
export interface SmartChargingScheduleEntry {
  timestamp: DateTime;
  type: SmartChargingScheduleTypeEnum;
  limit?: number; // kW; 0: no charging
}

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
  tax: { rate: number; amount: Amount }; // rate in %
  total: Amount;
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

export type SessionUpdate =
  | { summarySeen: true }
  | { paymentMethodId: number | null } // null: the balance pays
  | { smartCharging: SmartChargingConfiguration };

export interface SessionPayment {
  paymentMethodId: number | 'bank_transfer' | 'wallet';
  walletType?: WalletTypeEnum;
  bankTransferType?: BankTransferTypeEnum;
  bankId?: BankListEntry['id'];
  enableAutoTopUp?: boolean;
}
