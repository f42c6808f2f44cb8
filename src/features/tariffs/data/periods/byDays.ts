import { DAY_ORDER, type DayOfWeekEnum, type PriceComponent, type PricingRestrictions } from '@/backend_client';

// Time-of-use periods and pricing elements are listed alike: both are read through `Conditions`.

/** When a price applies, under the canonical names. */
type Conditions<Entry> = (entry: Entry) => PricingRestrictions;

interface Priced {
  priceComponents?: readonly PriceComponent[];
}

export const categorizePricingEntries = <Entry>(entries: readonly Entry[], conditionsOf: Conditions<Entry>) => {
  const kindOf = (entry: Entry) => {
    const { start_date, end_date, day_of_week } = conditionsOf(entry);
    if (start_date || end_date) return 'specialDates';
    return day_of_week?.length ? 'daysOfWeek' : 'allOtherDays';
  };
  const all = (kind: ReturnType<typeof kindOf>) => entries.filter((entry) => kindOf(entry) === kind);
  return { specialDates: all('specialDates'), daysOfWeek: all('daysOfWeek'), allOtherDays: all('allOtherDays') };
};

/** The same text for equal conditions in any order. Those named in `but` don't count. */
export const conditionsKey = (conditions: PricingRestrictions, ...but: (keyof PricingRestrictions)[]): string =>
  Object.entries(conditions)
    .filter(([name, value]) => value !== null && value !== undefined && !but.some((each) => each === name))
    .map((condition) => JSON.stringify(condition))
    .sort()
    .join();

const componentsKey = ({ priceComponents }: Priced): string =>
  (priceComponents ?? [])
    .map(({ type, price, step_size, gracePeriodInSeconds }) =>
      [type, price, step_size, gracePeriodInSeconds || 0].join(),
    )
    .sort()
    .join(';');

/** Joins entries that differ only in their week days: keeps the first, with the days of them all. */
export const groupByWeekDays = <Entry extends Priced>(entries: readonly Entry[], conditionsOf: Conditions<Entry>) => {
  const groups = new Map<string, { entry: Entry; days: DayOfWeekEnum[] }>();
  for (const entry of entries) {
    const conditions = conditionsOf(entry);
    const key = `${componentsKey(entry)}|${conditionsKey(conditions, 'day_of_week')}`;
    const group = groups.get(key);
    const days = [...(group?.days ?? []), ...(conditions.day_of_week ?? [])];
    groups.set(key, { entry: group?.entry ?? entry, days: DAY_ORDER.filter((day) => days.includes(day)) });
  }
  return [...groups.values()];
};
