/*
 * Works out the values with which a smart charging form opens. A value is looked for in what is
 * stored, for the session if there is one, then in the backend's proposal for the mode, and last
 * in a constant from here. `formDefaults` puts the parts together by mode, while the helpers for
 * ranges, thresholds and window prices can also be called on their own.
 */
import type { ChoiceOption, Currency } from '@/backend_client';

import { type Edited, offerOf, sourceOf, sourcesOf } from './Edited';
import { toShownPrice } from './shownPrice';
import type { SmartChargingFormValues, TargetRange, WindowPrices } from './SmartChargingFormValues';
import { getLocalSolarDefault, getSolarDefaults, solarFlagsOf } from './solarDefaults';
import { firstTime, TIME_FORMAT, writeTime } from './times';

export const CHARGER_VALUE_MIN = 5;
export const CHARGER_VALUE_MAX = 100;
const CHARGER_RANGE_START_VALUE = 25;
const CHARGER_RANGE_END_VALUE = 100;
const PRICE_THRESHOLD = 0.12;
const [DEPARTURE, NIGHT_START, NIGHT_END] = ['08:00:00', '23:00:00', '05:00:00'];

/**
 * Only a stored target switches the target on; a proposed one merely fills in the departure time.
 */
const getTargetChargeFormDefaults = (edited: Edited) => ({
  with_target_charge: Boolean(sourceOf(edited).target_charge),
  target_departure_time: firstTime(
    sourcesOf(edited).map(({ target_charge }) => target_charge?.departure_time),
    DEPARTURE,
  ),
});

/**
 * 0 and unreadable text count as absent, and fractions are cut off: a stored minimum of "30.5"
 * with no maximum anywhere gives 30 and 100.
 */
export const getTargetChargeMinMaxValues = (edited: Edited): TargetRange => {
  const first = (end: 'min_kwh' | 'max_kwh') =>
    sourcesOf(edited)
      .map(({ target_charge }) => Number.parseInt(String(target_charge?.[end]), 10))
      .find(Boolean);
  return [first('min_kwh') ?? CHARGER_RANGE_START_VALUE, first('max_kwh') ?? CHARGER_RANGE_END_VALUE];
};

/** The stored threshold, or else one from the range in which the operator lets the owner choose. */
export const getPriceThreshholdDefault = (edited: Edited, { min, max }: { min: number; max: number }): number => {
  const [stored, proposed] = sourcesOf(edited).map(({ max_price }) => Number(max_price));
  // A stored threshold passes as it is; only the proposal or the constant is brought into the
  // range. With neither stored nor proposed and a range of 0.15 to 0.3, 0.12 becomes 0.15.
  return stored || Math.max(min, Math.min(proposed || PRICE_THRESHOLD, max));
};

const getPostcodeDefaults = (edited: Edited): SmartChargingFormValues => {
  const { personalCharger, mode } = edited;
  const source = sourceOf(edited);
  const offer = offerOf(personalCharger, mode);
  // Keys are compared as numbers, since either side may be text. With no id stored, `Number` gives
  // NaN, which equals nothing, so no tariff is preselected; the same goes for a stored tariff that
  // is no longer offered.
  const storedTariff = (tariffs: ChoiceOption[] | undefined) =>
    tariffs?.find(({ key }) => Number(key) === Number(source.dynamic_rates_integration_id))?.key.toString();
  return {
    postcode: personalCharger.postcode,
    ...(mode === 'nord-pool-dayahead-prices' && {
      location: (source.location || offer?.defaults?.locations?.[0]?.key)?.toString(),
    }),
    ...(mode === 'agile-octopus' && { dynamic_octopus_rates_integration_id: storedTariff(offer?.dynamic_tariffs) }),
    ...(mode === 'octopus-go' && { off_peak_rates_integration_id: storedTariff(offer?.off_peak_tariffs) }),
  };
};

const timeOf = (edited: Edited, name: `${'' | 'off_peak_'}${'start' | 'end'}_time`, fallback: string) =>
  firstTime(
    sourcesOf(edited).map((source) => source[name]),
    fallback,
  );

/**
 * The mode is set to `schedule` so that the proposed times come from that offer, whatever mode the
 * caller is editing.
 */
const getStartAndEndTimeDefaults = (edited: Edited) => ({
  start_time: timeOf({ ...edited, mode: 'schedule' }, 'start_time', NIGHT_START),
  end_time: timeOf({ ...edited, mode: 'schedule' }, 'end_time', NIGHT_END),
});

const getPeakTimeDefaults = (edited: Edited) => ({
  off_peak_start_time: timeOf(edited, 'off_peak_start_time', NIGHT_START),
  off_peak_end_time: timeOf(edited, 'off_peak_end_time', NIGHT_END),
});

/** Costs belong to the charger, not to a session, and can't be typed without a currency. */
export const canTrackCost = ({ personalCharger, session }: Edited, currency: Currency | undefined): boolean =>
  !session && currency !== undefined && Boolean(personalCharger.isElectricityCostTrackingAvailable);

/** The charger's prices outside the schedule and inside it; 0 where it has none. */
export const storedWindowPrices = (edited: Edited): WindowPrices => {
  const { start_time, end_time } = getStartAndEndTimeDefaults(edited);
  const [start, end] = [writeTime(start_time), writeTime(end_time)];
  const windows = edited.personalCharger.track_electricity_cost ?? [];
  // The backend's times may have seconds.
  const isAt = (time: string, wanted: string | null) => String(time).slice(0, TIME_FORMAT.length) === wanted;
  // A single window that ends when it starts covers the whole day and prices both parts alike.
  // Otherwise there must be exactly two windows, and one must match both ends. For a schedule from
  // 23:00 to 05:00, windows of 0.30 from 05:00 to 23:00 and 0.10 from 23:00 to 05:00 give 0.30
  // outside and 0.10 inside.
  const priceFrom = (from: string | null, to: string | null) => {
    const isAllDay = windows.length === 1 && windows[0]?.start_time === windows[0]?.end_time;
    const matching = windows.find(
      (each) => windows.length === 2 && isAt(each.start_time, from) && isAt(each.end_time, to),
    );
    return Number((isAllDay ? windows[0] : matching)?.price) || 0;
  };
  // Outside the schedule runs from its end round to its start, hence the swapped arguments.
  return [priceFrom(end, start), priceFrom(start, end)];
};

const getTrackElectricityCostDefaults = (edited: Edited, currency: Currency | undefined) => {
  const [outside, inside] = storedWindowPrices(edited);
  return {
    with_track_cost: Boolean(edited.personalCharger.track_electricity_cost?.length) && canTrackCost(edited, currency),
    first_window_price: toShownPrice(outside, currency),
    second_window_price: toShownPrice(inside, currency),
  };
};

/** The values with which a mode's form opens. */
export const formDefaults = (edited: Edited, currency: Currency | undefined): SmartChargingFormValues => {
  if (edited.mode === 'solar') return getSolarDefaults(edited);
  // Later spreads win where keys coincide, so the local solar flags have to follow the solar
  // defaults. Spreading `false` adds nothing, which keeps the off-peak times out of other modes.
  return {
    ...getSolarDefaults(edited),
    ...solarFlagsOf(getLocalSolarDefault(edited)),
    ...getTargetChargeFormDefaults(edited),
    ...(edited.mode === 'schedule'
      ? { ...getStartAndEndTimeDefaults(edited), ...getTrackElectricityCostDefaults(edited, currency) }
      : getPostcodeDefaults(edited)),
    ...(edited.mode === 'octopus-go' && getPeakTimeDefaults(edited)),
  };
};
