import type {
  AllowedSmartChargingModesEnum,
  FirmwareUpdateExecutionStatuses,
  PersonalChargePointStatusEnum,
  PersonalEVSEStatusEnum,
  PersonalTypeEnum,
} from '../enumerations';
import type {
  Address,
  Amount,
  ChargerId,
  CountryCode,
  CurrencyId,
  DateTime,
  EvseId,
  LocationId,
  LooseNumber,
  TariffId,
  TimeOfDay,
} from './forms';
import type { ChargingSession, SmartChargingConfiguration } from './sessions';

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
  // missing or 0: no row
  pricing: {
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

export interface AllowedSmartChargingMode {
  mode: AllowedSmartChargingModesEnum; // others may come: listed without a form
  defaults?: SmartChargingConfiguration & { locations?: ChoiceOption[] };
  dynamic_tariffs?: ChoiceOption[]; // "agile-octopus": without any the mode is not offered
  off_peak_tariffs?: ChoiceOption[]; // "octopus-go": the same
}

export interface ChoiceOption {
  key: LooseNumber;
  label: string; // shown as it comes
}

/** Two windows fill the day; one whose start is its end covers it. */
export interface ElectricityCostWindow {
  start_time: TimeOfDay;
  end_time: TimeOfDay;
  price: Amount; // per kWh
}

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
  sharedOn: string; // ready to show: "26 Dec 2026"
}

export interface Timezone {
  name: string; // "Europe/Berlin"
  nameWithOffset: string; // "Europe/Berlin (UTC+01:00)"
}

export interface SecurityEvent {
  timestamp?: DateTime;
}

export interface UnlockConnectorResult {
  unlocked: boolean;
  failReason?: 'NotSupported' | 'UnlockFailed' | null;
}
