/*
 * Puts lower and upper bounds into words, such as "Between 10 kWh and 20 kWh". The exported
 * functions choose a set of text keys, and those for energy, current and power add a unit to the
 * bounds. All of them end in `sayBounds`, which picks the text for equal, two, one or no bounds.
 */
import type { TextKey } from '@/app/localisation/TextKey';
import type { Translate } from '@/app/localisation/texts';

import { formatSeconds } from './formatSeconds';
import { inEnglish } from './inEnglish';

// Only `undefined` means "no bound", 0 is a bound. A bound may be a text. Without `t`, labels are English.

interface Wording {
  /**
   * Without this key, equal bounds are worded like any other range.
   */
  equal?: TextKey;
  between: TextKey;
  min: TextKey;
  max: TextKey;
}

const DURATION: Wording = {
  between: 'session:start.restriction-labels.between',
  min: 'session:start.restriction-labels.after',
  max: 'session:start.restriction-labels.first',
};
const AMOUNT: Wording = { ...DURATION, equal: 'session:start.restriction-labels.at' };
const POWER: Wording = {
  equal: 'session:start.restriction-labels.while-charging-at',
  between: 'session:start.restriction-labels.while-charging-between',
  min: 'session:start.restriction-labels.while-charging-above',
  max: 'session:start.restriction-labels.while-charging-below',
};
const STATE_OF_CHARGE: Wording = {
  equal: 'session:start.restriction-labels.at-soc',
  between: 'session:start.restriction-labels.while-soc-between',
  min: 'session:start.restriction-labels.while-soc-above',
  max: 'session:start.restriction-labels.while-soc-below',
};

type Bound = number | string;

const sayBounds = (
  min: Bound | undefined,
  max: Bound | undefined,
  wording: Wording,
  t: Translate = inEnglish,
): string => {
  // Equal bounds must be caught before the range. The comparison is strict, so the number 10 and
  // the text "10" would read as a range.
  if (wording.equal && min !== undefined && min === max) return t(wording.equal, { value: min });
  if (min !== undefined && max !== undefined) return t(wording.between, { min, max });
  if (min !== undefined) return t(wording.min, { value: min });
  return max === undefined ? '' : t(wording.max, { value: max });
};

const sayAmounts = (
  min: Bound | undefined,
  max: Bound | undefined,
  wording: Wording,
  unit: string,
  t?: Translate,
): string => {
  // An absent bound stays undefined, since "undefined kWh" would count as a bound. Equal bounds
  // both get the unit, even in English: 10 and 10 become "10 kWh" twice and still match in
  // `sayBounds`, which a bare 10 would not.
  const withUnit = (bound: Bound | undefined) => (bound === undefined ? undefined : `${bound} ${unit}`);
  // In English "Between 10 and 20 kWh" names the unit once.
  const first = t || min === max || max === undefined ? withUnit(min) : min;
  return sayBounds(first, withUnit(max), wording, t);
};

/**
 * With `t` the translated unit replaces `unit`.
 */
export const formatEnergyRestriction = (min?: Bound, max?: Bound, unit = 'kWh', t?: Translate): string =>
  sayAmounts(min, max, AMOUNT, t?.('units:kwh-static') ?? unit, t);

export const formatCurrentRestriction = (min?: Bound, max?: Bound, unit = 'A', t?: Translate): string =>
  sayAmounts(min, max, AMOUNT, t?.('units:ampere-static') ?? unit, t);

export const formatPowerRestriction = (min?: Bound, max?: Bound, unit = 'kW', t?: Translate): string =>
  sayAmounts(min, max, POWER, t?.('units:kw-static') ?? unit, t);

/**
 * The bounds go in bare because the texts carry the percent sign: 80 and 80 read "At 80% state of
 * charge".
 */
export const formatSocRestriction = (min?: Bound, max?: Bound, t?: Translate): string =>
  sayBounds(min, max, STATE_OF_CHARGE, t);

/** Bounds that are only a second apart mean one moment. */
export const formatDurationRestriction = (min?: number, max?: number, t?: Translate): string => {
  // Of such a pair only the lower bound is kept: 1800 and 1801 read "After 30 min" instead of a
  // range whose two ends look the same.
  const isMoment = min !== undefined && max !== undefined && Math.abs(max - min) <= 1;
  const shown = (seconds: number | undefined) => (seconds === undefined ? undefined : formatSeconds(seconds, t));
  return sayBounds(shown(min), isMoment ? undefined : shown(max), DURATION, t);
};
