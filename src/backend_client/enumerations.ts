/*
 * Holds the fixed texts that records and requests use. A list appears twice under one name: as a
 * frozen object built by `enumeration`, and as a type made with `TextOf`, the union of its texts.
 * One import thus serves both values and types. Member names are formed from the texts, so editing
 * a text also renames its member and breaks the code that uses it. The declared order survives at
 * run time and matters wherever `textsOf` or `positionIn` is used.
 */
import { enumeration, type TextOf } from './enumeration';

// Sign-in, tokens and verification

export const LoginGrantTypeEnum = enumeration(
  'password',
  'client_credentials',
  'third-party',
  'ad-hoc',
  'login-link',
  'pin',
  'nonce',
);
/**
 * The union holds the backend's spelling, not the member names: 'third-party' is assignable,
 * 'ThirdParty' isn't.
 */
export type LoginGrantTypeEnum = TextOf<typeof LoginGrantTypeEnum>;

export const LoginTypeEnum = enumeration('facebook', 'google', 'tuvo', 'auth0', 'apple');
export type LoginTypeEnum = TextOf<typeof LoginTypeEnum>;

export const AuthenticationType = enumeration('none', 'sso', 'login_link', 'login_link_and_password');
export type AuthenticationType = TextOf<typeof AuthenticationType>;

/**
 * Both texts also occur in `LoginTypeEnum`, so a value of this type can be passed where a login
 * type is expected, but not the reverse.
 */
export const SsoTypeEnum = enumeration('tuvo', 'auth0');
export type SsoTypeEnum = TextOf<typeof SsoTypeEnum>;

export const ResendVerifyTypeEnum = enumeration('email', 'phone');
export type ResendVerifyTypeEnum = TextOf<typeof ResendVerifyTypeEnum>;

// Terms

export const TermType = enumeration('signup', 'marketing', 'subscription', 'top-up');
export type TermType = TextOf<typeof TermType>;

export const TermConsentType = enumeration('automatic', 'explicit');
export type TermConsentType = TextOf<typeof TermConsentType>;

// Operator settings and profile

export const ThemeEnum = enumeration('USER_SELECTED', 'LIGHT', 'DARK');
/**
 * Naming raises a word's first letter and leaves the rest alone, so capitals stay: 'USER_SELECTED'
 * becomes `USERSELECTED`, not `UserSelected`.
 */
export type ThemeEnum = TextOf<typeof ThemeEnum>;

export const DefaultUnitsEnum = enumeration('metric', 'imperial');
export type DefaultUnitsEnum = TextOf<typeof DefaultUnitsEnum>;

/**
 * 'verified' and 'verified_unique' are separate texts. A test for `Verified` alone misses the
 * second.
 */
export const ProfileFieldTypeEnum = enumeration('required', 'enabled', 'disabled', 'verified', 'verified_unique');
export type ProfileFieldTypeEnum = TextOf<typeof ProfileFieldTypeEnum>;

/**
 * 'disabled' is a non-empty string and so truthy: compare with `Disabled` instead of testing the
 * value itself.
 */
export const LimitChargingWhenProfileIncompleteEnum = enumeration(
  'disabled',
  'public_charging_only',
  'home_charging_only',
  'all_charging',
);
export type LimitChargingWhenProfileIncompleteEnum = TextOf<typeof LimitChargingWhenProfileIncompleteEnum>;

export const SubdivisionTypeEnum = enumeration(
  'state',
  'province',
  'region',
  'county',
  'prefecture',
  'territory',
  'state_region',
  'county_region',
  'bundesland',
);
export type SubdivisionTypeEnum = TextOf<typeof SubdivisionTypeEnum>;

// Payments

export const PaymentProcessorTypeEnum = enumeration(
  'DummyPayment',
  'Asseco',
  'Bankart',
  'Braintree',
  'Ecpay',
  'EpayNc',
  'Fibank',
  'MobilExpress',
  'NestPay',
  'Payhub',
  'PayMe',
  'PayMob',
  'QorPay',
  'Raiffeisenbank',
  'Rapyd',
  'Stripe',
  'Transbank',
  'Worldline',
  'BankOfGeorgia',
  'HyperPay',
);
/**
 * These texts begin with a capital and contain no separators, so each member name equals its text.
 */
export type PaymentProcessorTypeEnum = TextOf<typeof PaymentProcessorTypeEnum>;

export const BillingSettingsStrategyEnum = enumeration(
  'bill_after_session',
  'authorize_before_session',
  'minimum_balance',
  'no_requirement',
);
export type BillingSettingsStrategyEnum = TextOf<typeof BillingSettingsStrategyEnum>;

export const ReceiptIssuePeriodEnum = enumeration('never', 'monthly', 'each');
export type ReceiptIssuePeriodEnum = TextOf<typeof ReceiptIssuePeriodEnum>;

export const PaymentMethodTypeEnum = enumeration('card', 'bank_transfer', 'subscription', 'corporate');
export type PaymentMethodTypeEnum = TextOf<typeof PaymentMethodTypeEnum>;

/**
 * Contains all of `PaymentMethodTypeEnum` and adds 'voucher' and 'wallet'. A value from here must
 * be narrowed before it can serve as the `methodType` of `replaceProfilePaymentMethods`.
 */
export const MethodTypeEnum = enumeration('card', 'bank_transfer', 'subscription', 'corporate', 'voucher', 'wallet');
export type MethodTypeEnum = TextOf<typeof MethodTypeEnum>;

/**
 * 'unknown' is a listed text, so `isMember` accepts it. A network that the list lacks is a
 * different case, for which `isMember` answers false.
 */
export const PaymentMethodCardNetworkEnum = enumeration('visa', 'mastercard', 'paypal', 'maestro', 'amex', 'unknown');
export type PaymentMethodCardNetworkEnum = TextOf<typeof PaymentMethodCardNetworkEnum>;

export const BankTransferTypeEnum = enumeration('sepa', 'pse');
export type BankTransferTypeEnum = TextOf<typeof BankTransferTypeEnum>;

/**
 * The same two texts as `BankTransferTypeEnum`, so the types are interchangeable, but in the
 * opposite order: 'sepa' has position 1 here and 0 there.
 */
export const SupportedBankTransferTypesEnum = enumeration('pse', 'sepa');
export type SupportedBankTransferTypesEnum = TextOf<typeof SupportedBankTransferTypesEnum>;

export const WalletTypeEnum = enumeration('applepay', 'googlepay', 'twint');
export type WalletTypeEnum = TextOf<typeof WalletTypeEnum>;

/**
 * The order is no measure of progress: 'authorized' has position 5, after 'refunded' at 4. Compare
 * with members, not positions.
 */
export const PaymentTransactionStatusEnum = enumeration(
  'pending',
  'finalized',
  'failed',
  'reversed',
  'refunded',
  'authorized',
);
export type PaymentTransactionStatusEnum = TextOf<typeof PaymentTransactionStatusEnum>;

/**
 * Shares just 'pending' with `PaymentTransactionStatusEnum`, so the two statuses of a payment need
 * separate checks.
 */
export const PspStatusEnum = enumeration('successful', 'pending', 'rejected');
export type PspStatusEnum = TextOf<typeof PspStatusEnum>;

export const PaymentTransactionFailureReasonEnum = enumeration(
  'webview_load_failure',
  'network_timeout',
  'http_error',
  'invalid_payment_url',
  'webview_error',
  'user_cancelled',
  'platform_error',
);
export type PaymentTransactionFailureReasonEnum = TextOf<typeof PaymentTransactionFailureReasonEnum>;

export const OperationTypeEnum = enumeration('credit', 'debit');
export type OperationTypeEnum = TextOf<typeof OperationTypeEnum>;

export const PeriodTypeEnum = enumeration('quarterly', 'monthly');
export type PeriodTypeEnum = TextOf<typeof PeriodTypeEnum>;

// Charging sessions

export const SessionStatusEnum = enumeration(
  'pending',
  'waiting_for_start',
  'starting',
  'active',
  'stopping',
  'waiting_for_lock',
  'finished',
  'failed',
  'expired',
  'unknown',
);
export type SessionStatusEnum = TextOf<typeof SessionStatusEnum>;

/**
 * 'partially_paid' is neither 'paid' nor 'pending': code that asks whether something is still owed
 * has to name it.
 */
export const PaymentStatusEnum = enumeration('pending', 'paid', 'partially_paid', 'failed');
export type PaymentStatusEnum = TextOf<typeof PaymentStatusEnum>;

export const StopReasonEnum = enumeration(
  'working_hours_exceeded',
  'timeout',
  'authorization_amount_reached',
  'new_start_transaction_received',
  'force_stop',
  'standard_stop',
  'energy_exceeded',
  'schedule_completed',
  'pre_authorization_failed',
  'system_force_stop',
  'time_limit',
  'balance_exceeded',
  'charging_on_evse_not_allowed',
);
export type StopReasonEnum = TextOf<typeof StopReasonEnum>;

export const FailureReasonEnum = enumeration(
  'remote_start_failed',
  'pre_authorization_failed',
  'no_user_for_agile_streets',
  'rejected',
  'canceled_reservation',
  'evse_occupied',
  'evse_inoperative',
  'failed',
  'not_supported',
  'timeout',
  'unknown_reservation',
  'ev_not_connect_to_evse',
  'authorization_failed',
  'unknown_session',
);
/**
 * 'timeout' and 'pre_authorization_failed' are stop reasons too. The text alone doesn't tell which
 * list it came from, so keep track of the field it was read from.
 */
export type FailureReasonEnum = TextOf<typeof FailureReasonEnum>;

export const ChargingSessionPaymentMethodTypeEnum = enumeration(
  'card',
  'mobilityService',
  'subscription',
  'bank_transfer',
  'wallet',
);
export type ChargingSessionPaymentMethodTypeEnum = TextOf<typeof ChargingSessionPaymentMethodTypeEnum>;

/**
 * Neither this list nor `ChargingSessionPaymentMethodTypeEnum` contains the other: 'voucher' is
 * found here alone, 'subscription' and 'wallet' there alone.
 */
export const PaymentSessionMethodType = enumeration('card', 'bank_transfer', 'mobilityService', 'voucher');
export type PaymentSessionMethodType = TextOf<typeof PaymentSessionMethodType>;

/**
 * Idle and charging each have three texts, so a check against `Idle` misses 'idle@night' and
 * 'idle@day'.
 */
export const SessionChargingPeriodStateEnum = enumeration(
  'idle',
  'idle@night',
  'idle@day',
  'charging',
  'charging@night',
  'charging@day',
);
export type SessionChargingPeriodStateEnum = TextOf<typeof SessionChargingPeriodStateEnum>;

// Smart charging

export const SmartChargingModeEnum = enumeration('optimised_dynamic_pricing', 'optimised_off_peak_dynamic_pricing');
/**
 * `OptimisedDynamicPricing` is also a member of `PriceTypeEnum`, where its text has spaces instead
 * of underscores. The names match but the values don't compare equal.
 */
export type SmartChargingModeEnum = TextOf<typeof SmartChargingModeEnum>;

export const SmartChargingScheduleTypeEnum = enumeration(
  'charging',
  'waiting',
  'boost-start',
  'solar-charging',
  'stop',
);
export type SmartChargingScheduleTypeEnum = TextOf<typeof SmartChargingScheduleTypeEnum>;

export const AllowedSmartChargingModesEnum = enumeration(
  'schedule',
  'agile-octopus',
  'octopus-go',
  'nord-pool-dayahead-prices',
  'solar',
);
export type AllowedSmartChargingModesEnum = TextOf<typeof AllowedSmartChargingModesEnum>;

/**
 * Holds every text of `AllowedSmartChargingModesEnum` and three more. Positions differ between the
 * two: 'solar' is 4 there and 6 here.
 */
export const PersonalChargePointSmartChargingModeEnum = enumeration(
  'schedule',
  'agile-octopus',
  'octopus-go',
  'nord-pool-dayahead-prices',
  'optimised',
  'optimised_dynamic_pricing',
  'solar',
  'charger-electricity-rate',
);
export type PersonalChargePointSmartChargingModeEnum = TextOf<typeof PersonalChargePointSmartChargingModeEnum>;

// Home chargers

export const PersonalChargePointStatusEnum = enumeration('available', 'unavailable', 'fault', 'no_connection');
export type PersonalChargePointStatusEnum = TextOf<typeof PersonalChargePointStatusEnum>;

/**
 * Worded differently from `EVSEStatusEnum`: 'fault' here is 'faulted' there, and the single
 * 'suspended' faces 'suspendedEV' and 'suspendedEVSE'. A check written for one list doesn't carry
 * over to the other.
 */
export const PersonalEVSEStatusEnum = enumeration(
  'ready',
  'preparing',
  'charging',
  'suspended',
  'finishing',
  'fault',
  'reserved',
  'unavailable',
  'no_connection',
  'occupied',
);
export type PersonalEVSEStatusEnum = TextOf<typeof PersonalEVSEStatusEnum>;

export const FirmwareUpdateExecutionStatuses = enumeration('scheduled', 'pending', 'failed', 'succeeded');
export type FirmwareUpdateExecutionStatuses = TextOf<typeof FirmwareUpdateExecutionStatuses>;

/** @alias */
export const FirmwareUpdateStatusSchema = FirmwareUpdateExecutionStatuses;
/**
 * The constant above passes on the value alone; a type of the same name needs this declaration of
 * its own.
 */
export type FirmwareUpdateStatusSchema = FirmwareUpdateExecutionStatuses;

export const SecurityEventLogTypeEnum = enumeration('TamperDetectionActivated');
export type SecurityEventLogTypeEnum = TextOf<typeof SecurityEventLogTypeEnum>;

// EVSEs, connectors and locations

export const EVSEStatusEnum = enumeration(
  'available',
  'unavailable',
  'preparing',
  'charging',
  'suspendedEV',
  'suspendedEVSE',
  'finishing',
  'reserved',
  'faulted',
  'occupied',
  'out of order',
);
/**
 * Spaces separate words as well, so 'out of order' becomes `OutOfOrder`, while the inner capitals
 * of 'suspendedEV' stay as they are.
 */
export type EVSEStatusEnum = TextOf<typeof EVSEStatusEnum>;

export const EvseConnectorStatusEnum = enumeration('active', 'disabled');
export type EvseConnectorStatusEnum = TextOf<typeof EvseConnectorStatusEnum>;

export const ConnectorTypeEnum = enumeration(
  'type2',
  'ccs2',
  'chademo',
  'schuko',
  'type1',
  'type3',
  'ccs1',
  'cee16',
  'cee32',
  'j1772',
  'inductive',
  'nema-5-20',
  'type-e-french',
  'type-g-british',
  'type-j-swiss',
  'avcon',
  'nacs',
  'gb-t-ac',
  'gb-t-dc',
  'nema-6-30',
  'nema-6-50',
  'chaoji',
);
/**
 * Numbers join without a separator: 'nema-6-30' becomes `Nema630`. Two texts that differ merely in
 * where they are split would get the same name, and the later one would replace the earlier
 * without an error.
 */
export type ConnectorTypeEnum = TextOf<typeof ConnectorTypeEnum>;

export const EvseCapabilityEnum = enumeration(
  'CHARGING_PROFILE_CAPABLE',
  'CREDIT_CARD_PAYABLE',
  'REMOTE_START_STOP_CAPABLE',
  'RESERVABLE',
  'UNLOCK_CAPABLE',
  'CHARGING_PREFERENCES_CAPABLE',
  'CHIP_CARD_SUPPORT',
  'CONTACTLESS_CARD_SUPPORT',
  'DEBIT_CARD_PAYABLE',
  'PED_TERMINAL',
  'TOKEN_GROUP_CAPABLE',
  'METER_VALUES',
  'STOP_TRANSACTION_ON_EV_DISCONNECT',
  'DISREGARD_HEARTBEAT_MESSAGES',
  'PLUG_AND_CHARGE',
  'DISPLAY_MESSAGES',
);
/**
 * Underscores vanish and capitals stay, so 'PLUG_AND_CHARGE' is reached as `PLUGANDCHARGE`.
 */
export type EvseCapabilityEnum = TextOf<typeof EvseCapabilityEnum>;

export const EvseErrorCodeEnum = enumeration(
  'ConnectorLockFailure',
  'EVCommunicationError',
  'GroundFailure',
  'HighTemperature',
  'InternalError',
  'LocalListConflict',
  'NoError',
  'OtherError',
  'OverCurrentFailure',
  'OverVoltage',
  'PowerMeterFailure',
  'PowerSwitchFailure',
  'ReaderFailure',
  'ResetFailure',
  'UnderVoltage',
  'WeakSignal',
);
/**
 * 'NoError' is one of the codes, so the presence of a code doesn't yet mean that something failed.
 */
export type EvseErrorCodeEnum = TextOf<typeof EvseErrorCodeEnum>;

/**
 * Texts, unlike the numeric codes of `CurrentElectricityType`: 'ac' here corresponds to 1 there,
 * and the two never compare equal.
 */
export const ElectricityTypeEnum = enumeration('ac', 'dc');
export type ElectricityTypeEnum = TextOf<typeof ElectricityTypeEnum>;

/** Codes of a map pin's current types; the list also gives a code's name back. */
export const CurrentElectricityType = Object.freeze({
  NONE: 0,
  AC: 1,
  DC: 2,
  ACDC: 3,
  0: 'NONE',
  1: 'AC',
  2: 'DC',
  3: 'ACDC',
} as const);
/**
 * Written out because `TextOf` would also take in the names 'NONE' to 'ACDC', which the object
 * holds for looking a code up backwards. `NONE` is 0 and so falsy: a truth test would confuse it
 * with a missing code.
 */
export type CurrentElectricityType = 0 | 1 | 2 | 3;

export const ReservationStatus = enumeration('queued', 'active', 'expired', 'canceled', 'done');
export type ReservationStatus = TextOf<typeof ReservationStatus>;

export const QrCodePrefixRoamingEnum = enumeration('simple', 'noodoe');
export type QrCodePrefixRoamingEnum = TextOf<typeof QrCodePrefixRoamingEnum>;

// Tariffs and prices

export const PriceTypeEnum = enumeration(
  'third party',
  'charging not allowed',
  'free',
  'flat rate',
  'duration+energy',
  'duration+energy time of day',
  'power levels',
  'peak power levels',
  'agile streets',
  'energy tou',
  'standard',
  'optimised',
  'optimised dynamic pricing',
  'standard_tod',
  'pricing based time of usage',
  'pricing based generic',
  'pricing based simple text',
);
export type PriceTypeEnum = TextOf<typeof PriceTypeEnum>;

export const PersonalTypeEnum = enumeration(
  'third party',
  'charging not allowed',
  'free',
  'flat rate',
  'duration+energy',
  'duration+energy time of day',
  'power levels',
  'peak power levels',
  'agile streets',
  'energy tou',
  'standard',
  'optimised',
  'optimised dynamic pricing',
  'standard_tod',
);
/**
 * The first fourteen texts of `PriceTypeEnum` in the same order, without the three that begin with
 * 'pricing based'. A position found in one list is therefore valid in the other for these
 * fourteen.
 */
export type PersonalTypeEnum = TextOf<typeof PersonalTypeEnum>;

/**
 * Covers eight of the price types. The rest have no position: `positionIn` gives -1 for 'free',
 * which would sort it before 'flat rate' at 0 unless the caller handles it.
 */
export const TariffTypeOrderEnum = enumeration(
  'flat rate',
  'duration+energy',
  'duration+energy time of day',
  'power levels',
  'peak power levels',
  'energy tou',
  'standard',
  'standard_tod',
);
export type TariffTypeOrderEnum = TextOf<typeof TariffTypeOrderEnum>;

/**
 * Starts at Monday = 0, whereas JavaScript's `getDay()` starts at Sunday = 0. `(getDay() + 6) % 7`
 * converts: Sunday 0 becomes 6 and Monday 1 becomes 0. Reordering the list would change which days
 * count as consecutive.
 */
export const DayOfWeekEnum = enumeration('MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY');
export type DayOfWeekEnum = TextOf<typeof DayOfWeekEnum>;

export const PriceFieldsFormatterTypeEnum = enumeration('formatter', 'unitPriceFormatter');
export type PriceFieldsFormatterTypeEnum = TextOf<typeof PriceFieldsFormatterTypeEnum>;

// Embedded web apps

export const EmbeddedWebAppTrigger = enumeration(
  'login',
  'on_evse_selected',
  'on_sign_up',
  'no_trigger',
  'on_evse_custom_button',
  'on_subscription_cancel',
);
export type EmbeddedWebAppTrigger = TextOf<typeof EmbeddedWebAppTrigger>;

/**
 * The same six texts as `EmbeddedWebAppTrigger` with the last two swapped. The types are
 * interchangeable, positions 4 and 5 are not.
 */
export const EmbeddedWebAppTriggerQuerySchema = enumeration(
  'login',
  'on_evse_selected',
  'on_sign_up',
  'no_trigger',
  'on_subscription_cancel',
  'on_evse_custom_button',
);
export type EmbeddedWebAppTriggerQuerySchema = TextOf<typeof EmbeddedWebAppTriggerQuerySchema>;

export const EmbeddedWebAppNavigationType = enumeration('none', 'close', 'back');
export type EmbeddedWebAppNavigationType = TextOf<typeof EmbeddedWebAppNavigationType>;

// Charging identifiers

export const IdTagTypeEnum = enumeration('rfid', 'mac_address');
export type IdTagTypeEnum = TextOf<typeof IdTagTypeEnum>;

export const RfidCardStatusEnum = enumeration('active', 'disabled', 'suspended', 'expired');
export type RfidCardStatusEnum = TextOf<typeof RfidCardStatusEnum>;

export const RFidVehicleTypeEnum = enumeration('company_car', 'private_car');
export type RFidVehicleTypeEnum = TextOf<typeof RFidVehicleTypeEnum>;

/**
 * Not the texts of `RFidVehicleTypeEnum`: 'company' here, 'company_car' there. Passing a value
 * from one to the other needs a mapping.
 */
export const PcIdVehicleTypeEnum = enumeration('company', 'private');
export type PcIdVehicleTypeEnum = TextOf<typeof PcIdVehicleTypeEnum>;

// Subscriptions

export const SubscriptionTypeEnum = enumeration('pre-paid', 'post-paid');
export type SubscriptionTypeEnum = TextOf<typeof SubscriptionTypeEnum>;

/**
 * 'cancelled' has two l's here, but `ReservationStatus` spells it 'canceled'. The member names
 * follow suit: `Cancelled` and `Canceled`.
 */
export const UserSubscriptionStatusEnum = enumeration('active', 'expired', 'pending', 'cancelled', 'suspended');
export type UserSubscriptionStatusEnum = TextOf<typeof UserSubscriptionStatusEnum>;

export const AllowanceTypeEnum = enumeration('none', 'separate', 'combined');
export type AllowanceTypeEnum = TextOf<typeof AllowanceTypeEnum>;

/**
 * 'none' is a real text and truthy, so compare with `None` to find out that nothing accumulates.
 */
export const PostPaidSessionsAccumulationEnum = enumeration('none', 'personal', 'personal_commercial');
export type PostPaidSessionsAccumulationEnum = TextOf<typeof PostPaidSessionsAccumulationEnum>;
