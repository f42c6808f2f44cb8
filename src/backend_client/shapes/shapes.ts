import { AuthenticationType, DefaultUnitsEnum } from '../enumerations';
import { ALIAS_TO_CANONICAL, PricingRestrictionEnum } from '../tariff_vocabulary';
import {
  decimal,
  decimalPlaces,
  dictionary,
  filledIn,
  flag,
  given,
  list,
  listOrEmpty,
  moment,
  numberId,
  oneOf,
  optional,
  optionalList,
  or,
  record,
  recordOrEmpty,
  reference,
  type Shape,
  text,
  textId,
  texts,
} from './Shape';

// The shapes of the records, for answers and events alike.

const quantities = (...names: string[]) => Object.fromEntries(names.map((name) => [name, optional(decimal)]));

export const numbered = record({ id: numberId });

export const operatorSetup = record({ isEnabled: given, countries: listOrEmpty() });
export const country = record({ states: listOrEmpty() });
export const globalSettings = record({
  translations: record({ defaultLanguage: text, enabledLanguages: listOrEmpty(text) }),
  features: optional(
    record({
      userSettings: optional(
        record({ newsAndPromoTitles: texts, newsAndPromoConsents: texts, newsAndPromoUrls: texts }),
      ),
    }),
  ),
  // Without a unit, distances would be read as kilometres.
  defaultUnits: or(oneOf(DefaultUnitsEnum), DefaultUnitsEnum.Metric),
  countryList: optionalList(country),
  availableConnectors: optionalList(text),
});
export const localization = record({ decimals: or(decimalPlaces, undefined), country_subdivisions: optionalList() });
export const paymentSettings = record({ tariffsOrdering: optionalList() });
export const userSettings = record({
  profileFields: record({ fields: recordOrEmpty, labels: optional(record({ addPartnerLabel: texts })) }),
});
const loginLink = record({ email: text, createdAt: text, lifetimeInMinutes: decimal });
export const loginSettings = record({
  // An unknown way to sign in counts as none: else nobody could get in.
  loginType: or(oneOf(AuthenticationType), AuthenticationType.None),
  ssoDetails: optional(record()),
  activeLoginLink: optional(loginLink),
});
export const autoChargeSettings = record({ description: texts });
export const homeChargingSettings = record({
  onboardingSteps: optional(
    record({
      mainText: texts,
      step1Title: texts,
      step1Description: texts,
      step2Title: texts,
      step2Description: texts,
      step3Title: texts,
      step3Description: texts,
    }),
  ),
});
export const content = record({
  customMenuItems: optionalList(record({ text: optional(textId), url: optional(textId) })),
  helpCenter: optional(record({ phone: optional(textId), email: optional(text) })),
  faq: optionalList(record({ title: optional(textId), text: optional(textId) })),
});
export const term = record({ version_id: numberId, urls: recordOrEmpty });
export const embeddedApp = record({
  id: reference,
  url: text,
  buttonLabel: texts,
  userGroupIds: optionalList(numberId),
  subscriptionPlanIds: optionalList(numberId),
});

export const profile = record({
  id: numberId,
  operatorId: reference,
  balances: optionalList(record({ amount: optional(decimal), currencyId: reference })),
  partnerIds: optionalList(numberId),
  userGroupIds: optionalList(numberId),
});
export const reimbursement = record({
  document_date: or(textId, undefined),
  period_display_name: or(textId, ''),
  ...quantities('total_energy', 'tax_percent'),
  download_url: optional(text),
});
export const favorites = record({ locations: listOrEmpty(record({ id: numberId, evseIds: listOrEmpty(numberId) })) });
export const idTag = record({
  id: numberId,
  name: or(textId, ''),
  token: or(textId, ''),
  vid: optional(textId),
  status: or(text, undefined),
  expire_at: optional(text),
});
const emaid = record({ id: numberId, name: optional(textId), status: or(text, undefined), expireAt: optional(text) });
export const certificateRequest = record({
  id: numberId,
  pcId: or(textId, ''),
  name: or(textId, undefined),
  idTags: optionalList(emaid),
});

const smartCharging = record({ enabled: flag, start_time: optional(textId), end_time: optional(textId) });
const ofSession = {
  id: textId,
  evseId: optional(textId),
  locationId: reference,
  paymentMethodId: reference,
  currencyId: reference,
  ...quantities(
    'power',
    'energy',
    'powerAvg',
    'duration',
    'totalDuration',
    'randomisedDelay',
    'idlePeriod',
    'freeEnergyWh',
    'carBatteryPercent',
    'amount',
    'totalAmount',
    'totalAmountWithoutTax',
    'optimizedChargingSavings',
    'idleGraceMinutesLeft',
    'idlePricingPeriodInMinutes',
    'idleFeePrice',
    'totalBillableIdleMinutes',
    'totalIdlePrice',
  ),
  arePricesTaxInclusive: flag,
  isUsingChargingAllowance: flag,
  isRemoteStopSupported: flag,
  isRemoteStopEnabled: flag,
  chargingPeriods: optionalList(record({ startedAt: or(text, ''), state: or(text, ''), amount: or(decimal, 0) })),
  pricingSection: optional(record()),
  paymentDetails: optional(record({ methodId: reference })),
  scaPendingTransaction: optional(record({ paymentMethod: optional(record({ id: reference })) })),
  canChangePaymentMethod: flag,
  canToggleReimbursementEligibility: flag,
  smartCharging: optional(smartCharging),
  smartChargingSchedule: optional(list()),
  lastPeriod: optional(record({ state: or(text, ''), ...quantities('maxAllowanceWh', 'freeEnergyWh') })),
  powerStats: optional(record({ history: optionalList(record({ timestamp: moment, value: or(decimal, 0) })) })),
};
const session = record(ofSession);
export const withSession = record({ session });
export const withSessionOrNone = record({ session: optional(session) });
export const ongoingSessions = record({ locationId: reference, sessions: listOrEmpty(session) });
export const sessionHistory = record({
  data: listOrEmpty(record({ session: record({ ...ofSession, energy: or(decimal, 0) }), address: optional(text) })),
});

const evse = record({
  id: numberId,
  identifier: optional(textId),
  label: optional(textId),
  currentType: optional(text),
  ...quantities('maxPower'),
  tariffId: reference,
  reservationId: reference,
  operatorId: reference,
  corporateBillingAsDefaultPaymentMethod: reference,
  startedAt: optional(moment),
  connectors: listOrEmpty(),
});
const location = record({
  id: numberId,
  name: or(textId, ''),
  description: optional(textId),
  what3words_address: optional(text),
  location_image: optional(text),
  zones: listOrEmpty(record({ title: optional(textId), description: optional(textId), evses: listOrEmpty(evse) })),
  workingHours: optional(dictionary(listOrEmpty())),
  images: optionalList(text),
  detailed_description: optional(text),
  additional_description: optional(text),
});
const weekDays = optional(list(text));
const timeOfDay = optional(text);
const priceComponents = listOrEmpty(
  record({ type: text, ...quantities('price', 'step_size', 'gracePeriodInSeconds') }),
);
const touPeriodGroup = record({
  dayOfWeek: weekDays,
  periods: listOrEmpty(record({ startTime: timeOfDay, endTime: timeOfDay, priceComponents })),
});
/** "max_duration" and its like, in all spellings. */
const BOUNDS = [...Object.values(PricingRestrictionEnum), ...Object.keys(ALIAS_TO_CANONICAL)].filter((name) =>
  /^m(in|ax)/.test(name),
);
const pricingElement = record({
  priceComponents,
  restrictions: optional(
    record({
      start_time: timeOfDay,
      end_time: timeOfDay,
      day_of_week: weekDays,
      dayOfWeek: weekDays,
      ...quantities(...BOUNDS),
    }),
  ),
});
const tariff = record({
  id: reference,
  description: optional(text),
  additionalInformation: optional(text),
  learnMoreUrl: optional(text),
  arePricesTaxInclusive: flag,
  ...quantities(
    'preAuthorizeAmount',
    'adHocPreAuthorizeAmount',
    'connectionFee',
    'minPrice',
    'priceForSession',
    'priceForEnergy',
    'priceForEnergyAtDay',
    'priceForEnergyAtNight',
    'priceForEnergyWhenOptimized',
    'priceForDuration',
    'priceForDurationAtDay',
    'priceForDurationAtNight',
    'pricingPeriodInMinutes',
    'durationFeeGracePeriod',
    'priceForIdle',
    'priceForIdleAtDay',
    'priceForIdleAtNight',
    'idleFeeGracePeriodMinutes',
    'regularUseMinutes',
    'standardTariffFeePerKwh',
    'standardTariffIdleFee',
    'standardTariffDurationFee',
    'standardTariffDurationLastUnit',
    'defaultTopUpKwh',
    'referenceRange',
  ),
  powerLevels: optionalList(),
  pricingBasedTouPeriods: optionalList(touPeriodGroup),
  pricingElements: optional(dictionary(listOrEmpty(pricingElement))),
});
const spans = list(record({ startsAt: text, endsAt: text }));
const slots = record({ periods: listOrEmpty(record({ atDay: text, atTime: text })) });
/** The prices come either as a list of periods or as slots. */
export const touPricePeriods: Shape = (value) => (Array.isArray(value) ? spans : slots)(value);
export const locations = record({ locations: listOrEmpty(location), tariffs: listOrEmpty(tariff) });
export const pins = record({ pins: optionalList(record({ id: numberId, geo: text })) });
const reservation = record({ id: reference, evseId: reference });
export const withReservation = record({ reservation: optional(reservation) });

const choices = optionalList(record({ key: given }));
const smartChargingOffer = record({
  mode: text,
  defaults: optional(record({ locations: choices })),
  dynamic_tariffs: choices,
  off_peak_tariffs: choices,
});
const homePricing = filledIn({
  optimisedTariffStart: optional(text),
  optimisedTariffEnd: optional(text),
  peakPowerLevels: optionalList(),
  averagePowerLevels: optionalList(),
});
export const homeEvse = record({
  id: numberId,
  session: optional(session),
  tariff: optional(record({ pricing: homePricing })),
});
export const homeCharger = record({
  id: numberId,
  name: optional(textId),
  photo: optional(text),
  isOwner: flag,
  location_id: reference,
  evses: listOrEmpty(homeEvse),
  sharing: optional(record({ qrLink: optional(text) })),
  subscription: optional(record({ subscriptionPlanIds: optionalList(numberId) })),
  noticeText: optionalList(record({ value: text })),
  is_connector_lock_supported: flag,
  smart_charging: optional(smartCharging),
  allowed_smart_charging_modes: optionalList(smartChargingOffer),
  track_electricity_cost: optionalList(),
});
export const homeChargerShare = record({
  id: numberId,
  userName: or(textId, ''),
  isPending: flag,
  sharedOn: or(textId, ''),
});
export const optimisedPrices = record({ pricePeriods: listOrEmpty(record({ start: text, end: text })) });
export const installerCharger = record({
  id: reference,
  name: optional(textId),
  photo: optional(text),
  evses: optionalList(
    record({
      identifier: optional(textId),
      currentType: optional(text),
      connectors: listOrEmpty(),
      ...quantities('maxPower'),
    }),
  ),
});
