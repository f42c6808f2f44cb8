/*
 * Produces the full price list for both countries, as new records on each call. An entry spreads
 * its country's shared fields first and then adds its own, so an entry can override a shared
 * value. The ids are what the rest of the program refers to: `USUAL_TARIFF` names 1, 2, 51 and 52,
 * so these four entries and that table must change together. Only tariffs 14 and 15 depend on
 * `now`, through the days that `dayIn` works out; everything else is the same whenever the list is
 * made.
 */
import type { Day, Tariff, TouPeriod } from '@/backend_client';
import { HERE } from '../http/HERE';

/**
 * Shared by tariffs 1 to 18 and 31. It has to be spread before an entry's own fields: 15 to 18 and
 * 31 set `isAdHoc` to false, and a spread placed after that would turn it back to true. The
 * currency id 1 and the country `DE` are the pair that the German operator and its plans use as
 * well.
 */
const EUROS = { currencyCode: 'EUR', currencyId: 1, operatorCountry: 'DE', arePricesTaxInclusive: true, isAdHoc: true };
/**
 * Used by tariffs 51 and 52. Unlike the euro prices, these are marked as not including tax, so the
 * 0.44 per kWh of tariff 51 can't be compared directly with the 0.49 of tariff 1. The currency id
 * 2 and the country `GB` match the British operator and the arguments that it passes to `plans`.
 */
const POUNDS = {
  currencyCode: 'GBP',
  currencyId: 2,
  operatorCountry: 'GB',
  arePricesTaxInclusive: false,
  isAdHoc: true,
};

/**
 * Leaving out `perHour`, or passing 0, gives a period with an energy price alone, rather than a
 * time component that costs nothing. With 0.53 and 1.2 there are two components: 0.53 per kWh, and
 * 1.2 per hour, which is 0.02 for each step of 60 seconds, with a grace period of 3600 seconds, or
 * one hour. An end of `00:00` stands for the end of the day, so `00:00` to `00:00` is a whole day.
 * Nothing here checks that the periods of a day join up; the callers see to that with 00:00 to
 * 06:00, 06:00 to 20:00 and 20:00 to 00:00.
 */
const period = (startTime: string, endTime: string, perKwh: number, perHour = 0): TouPeriod => ({
  startTime,
  endTime,
  priceComponents: [
    { type: 'ENERGY', price: perKwh, step_size: 1 },
    ...(perHour > 0 ? [{ type: 'TIME' as const, price: perHour, step_size: 60, gracePeriodInSeconds: 3600 }] : []),
  ],
});

/**
 * Cuts the first ten characters from the ISO string, which leaves year, month and day.
 * `toISOString` writes UTC, so the day is the UTC one. If `now` falls on the 10th there, the
 * offsets 6 and 7 give the 16th and the 17th. Thus the special days of tariffs 14 and 15 lie about
 * a week ahead whenever the list is made, and never slip into the past as fixed dates would.
 */
const dayIn = (days: number, now: number): Day => new Date(now + days * 86_400_000).toISOString().slice(0, 10);

/**
 * Spread into tariffs 8 and 9, which therefore show the same text and link. The text holds HTML
 * tags, like the descriptions of other tariffs, so it has to be rendered as markup.
 */
const INFORMATION = {
  additionalInformation: '<p>All our electricity comes from <b>wind and sun</b>.</p>',
  learnMoreUrl: `${HERE}/documents/report`,
};

/** The usual prices: slow and fast charging in each country. */
export const USUAL_TARIFF = { DE: { ac: 1, dc: 2 }, GB: { ac: 51, dc: 52 } } as const;

/** Every price type at least once. */
export const tariffs = (now: number): Tariff[] => [
  {
    ...EUROS,
    id: 1,
    priceType: 'duration+energy',
    priceForEnergy: 0.49,
    priceForIdle: 0.1,
    priceForIdleAtDay: 0.1,
    priceForIdleAtNight: 0,
    idleFeeGracePeriodMinutes: 240,
    dayTariffStart: '08:00',
    nightTariffStart: '22:00',
    description: '<p>The idle fee is not charged between 22:00 and 08:00.</p>',
    preAuthorizeAmount: 30,
    adHocPreAuthorizeAmount: 50,
  },
  {
    ...EUROS,
    id: 2,
    priceType: 'duration+energy',
    priceForEnergy: 0.64,
    connectionFee: 0.5,
    priceForIdle: 0.2,
    idleFeeGracePeriodMinutes: 10,
    preAuthorizeAmount: 50,
    adHocPreAuthorizeAmount: 80,
  },
  {
    ...EUROS,
    id: 3,
    priceType: 'duration+energy time of day',
    priceForEnergyAtDay: 0.52,
    priceForEnergyAtNight: 0.39,
    priceForDurationAtDay: 0.6,
    priceForDurationAtNight: 0,
    pricingPeriodInMinutes: 60,
    durationFeeGracePeriod: 120,
    priceForIdleAtDay: 0.1,
    priceForIdleAtNight: 0,
    idleFeeGracePeriodMinutes: 30,
    dayTariffStart: '07:00',
    nightTariffStart: '21:00',
  },
  { ...EUROS, id: 4, priceType: 'flat rate', priceForSession: 7.9 },
  { ...EUROS, id: 5, priceType: 'free', description: '<p>A present from the district, while you visit.</p>' },
  {
    ...EUROS,
    id: 6,
    priceType: 'power levels',
    minPrice: 1,
    powerLevels: [
      { max_power_kw: 3.7, average_power_kw: 3.7, price_per_minute: 0.02 },
      { max_power_kw: 11, average_power_kw: 11, price_per_minute: 0.07 },
      { max_power_kw: 22, average_power_kw: 22, price_per_minute: 0.14 },
    ],
  },
  {
    ...EUROS,
    id: 7,
    priceType: 'peak power levels',
    connectionFee: 0.35,
    minPrice: 1,
    regularUseMinutes: 180,
    powerLevels: [
      { max_power_kw: 11, average_power_kw: 11, price_per_minute: 0.07, excess_use_price_per_minute: 0.12 },
      { max_power_kw: 22, average_power_kw: 22, price_per_minute: 0.13, excess_use_price_per_minute: 0.2 },
    ],
  },
  {
    ...EUROS,
    ...INFORMATION,
    id: 8,
    priceType: 'energy tou',
    priceForEnergy: 0.47,
    connectionFee: 0.25,
    priceForIdle: 0.05,
    idleFeeGracePeriodMinutes: 60,
    dayTariffStart: '08:00',
    nightTariffStart: '20:00',
  },
  {
    ...EUROS,
    ...INFORMATION,
    id: 9,
    priceType: 'standard',
    pricingPeriodInMinutes: 15,
    connectionFee: 0.4,
    minPrice: 1.5,
    standardTariffFeePerKwh: 0.45,
    standardTariffDurationFee: 0.15,
    standardTariffDurationLastUnit: 12,
    standardTariffIdleFee: 0.5,
    idleFeeGracePeriodMinutes: 15,
  },
  { ...EUROS, id: 10, priceType: 'standard_tod', minPrice: 1, idleFeeGracePeriodMinutes: 20, pricePeriods: [] },
  {
    ...EUROS,
    id: 11,
    priceType: 'optimised',
    priceForEnergyAtDay: 0.54,
    priceForEnergyAtNight: 0.33,
    connectionFee: 0.2,
    optimisedTariffStart: '22:00',
    optimisedTariffEnd: '06:00',
    defaultChargeByTime: '06:00',
    defaultTopUpKwh: 20,
    referenceRange: 6,
    optimisedLabel: 'Night Saver',
    offPeakHoursLabel: 'Night hours',
    peakHoursLabel: 'Day hours',
  },
  {
    ...EUROS,
    id: 12,
    priceType: 'optimised dynamic pricing',
    connectionFee: 0.2,
    priceForEnergy: 0.55,
    priceForEnergyAtDay: 0.49,
    priceForEnergyWhenOptimized: 0.38,
    priceForDuration: 1.2,
    pricingPeriodInMinutes: 60,
    durationFeeGracePeriod: 240,
    durationFeeFrom: '08:00',
    durationFeeTo: '20:00',
    defaultTopUpKwh: 15,
    optimisedLabel: 'Flex',
  },
  { ...EUROS, id: 13, priceType: 'agile streets', priceForEnergy: 0.48, priceForEnergyWhenOptimized: 0.31 },
  {
    ...EUROS,
    id: 14,
    priceType: 'pricing based time of usage',
    pricingBasedTouPeriods: [
      {
        dayOfWeek: ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY'],
        periods: [period('00:00', '06:00', 0.35), period('06:00', '20:00', 0.53, 1.2), period('20:00', '00:00', 0.35)],
      },
      { dayOfWeek: ['SATURDAY', 'SUNDAY'], periods: [period('00:00', '00:00', 0.39)] },
      { startDate: dayIn(6, now), endDate: dayIn(7, now), periods: [period('00:00', '00:00', 0.29)] },
    ],
  },
  {
    ...EUROS,
    id: 15,
    priceType: 'pricing based generic',
    isAdHoc: false,
    pricingElements: {
      ENERGY: [
        { priceComponents: [{ type: 'ENERGY', price: 0.59, step_size: 1 }], restrictions: { max_power: 22 } },
        { priceComponents: [{ type: 'ENERGY', price: 0.79, step_size: 1 }], restrictions: { min_power: 22 } },
      ],
      TIME: [
        { priceComponents: [{ type: 'TIME', price: 0 }], restrictions: { max_duration: 7200 } },
        {
          priceComponents: [{ type: 'TIME', price: 3, step_size: 60 }],
          restrictions: { start_time: '08:00', end_time: '20:00', min_duration: 7200 },
        },
      ],
      FLAT: [{ priceComponents: [{ type: 'FLAT', price: 0.5 }] }],
      IDLE: [
        { priceComponents: [{ type: 'IDLE', price: 0 }], restrictions: { min_energy: 0.5 } },
        {
          priceComponents: [{ type: 'IDLE', price: 0 }],
          restrictions: { start_date: dayIn(6, now), end_date: dayIn(7, now) },
        },
        { priceComponents: [{ type: 'IDLE', price: 3 }], restrictions: { day_of_week: ['SATURDAY'] } },
        { priceComponents: [{ type: 'IDLE', price: 3 }], restrictions: { day_of_week: ['SUNDAY'] } },
        { priceComponents: [{ type: 'IDLE', price: 6 }] },
      ],
    },
  },
  {
    ...EUROS,
    id: 16,
    priceType: 'pricing based simple text',
    isAdHoc: false,
    description: '<p>€0.65 per kWh, plus €0.10 per minute after two hours.</p>',
  },
  { ...EUROS, id: 17, priceType: 'third party', isAdHoc: false, learnMoreUrl: null },
  {
    ...EUROS,
    id: 18,
    priceType: 'charging not allowed',
    isAdHoc: false,
    description: '<p>Reserved for the pool cars of the science park.</p>',
  },
  /** For chargers at home: their owner sets no price. */
  { ...EUROS, id: 31, priceType: 'duration+energy', isAdHoc: false, priceForEnergy: 0.32 },
  {
    ...POUNDS,
    id: 51,
    priceType: 'duration+energy',
    priceForEnergy: 0.44,
    priceForIdle: 0.05,
    idleFeeGracePeriodMinutes: 120,
  },
  {
    ...POUNDS,
    id: 52,
    priceType: 'duration+energy',
    priceForEnergy: 0.66,
    connectionFee: 0.3,
    priceForIdle: 0.25,
    idleFeeGracePeriodMinutes: 10,
  },
];
