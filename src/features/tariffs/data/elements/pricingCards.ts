import { type PricingElement, type PricingRestrictions, PricingSectionTypeEnum, type Tariff } from '@/backend_client';

import { categorizePricingEntries, conditionsKey, groupByWeekDays } from '../periods/byDays';
import {
  formatGracePeriodTime,
  getCategoryDetails,
  getLocalizedUnitSuffix,
  isComponentType,
  type WriteUnitPrice,
} from '../periods/priceComponents';
import { toMin } from '../periods/touPeriods';
import { getRestrictionLabels, type Wording } from '../restrictions/getRestrictionLabels';
import { normalizeRestrictions } from '../restrictions/normalizeRestrictions';

interface Writing extends Wording {
  write: WriteUnitPrice;
}

const DAY_MINUTES = 1440;

const conditionsOf = ({ restrictions }: PricingElement): PricingRestrictions => {
  const { min_energy: _min, max_energy: _max, ...canonical } = normalizeRestrictions(restrictions);
  return canonical;
};
const priceOf = ({ priceComponents }: PricingElement): number => Number(priceComponents?.[0]?.price ?? 0);

/** Every condition on a line of its own. */
const computeConditionLabel = (restrictions: PricingRestrictions, writing: Writing): string => {
  const { combined: _combined, ...labels } = getRestrictionLabels({ restrictions }, writing);
  return (
    Object.values(labels).filter(Boolean).join('\n') ||
    writing.translation.t('session:start.pricing-labels.standard-rate')
  );
};

/** `reservation: false` is a restriction too: it leaves out drivers who have reserved. */
const restrictsNothing = (value: unknown): boolean =>
  Array.isArray(value) ? value.length === 0 : !value && value !== false;

/** How long or how much of every session is free; `undefined` if that holds for some sessions only. */
const graceOf = (element: PricingElement) => {
  const { max_duration = 0, min_energy = 0, ...others } = element.restrictions ?? {};
  const minutes = Math.round(Number(max_duration) / 60);
  const kwh = Number(min_energy);
  const isGrace = priceOf(element) === 0 && (minutes > 0 || kwh > 0) && Object.values(others).every(restrictsNothing);
  return isGrace ? { minutes, kwh } : undefined;
};

/** Takes the grace period out of the rows: the card shows it as a subtitle. */
const takeGracePeriod = (elements: readonly PricingElement[], { translation: { t }, formatNumber }: Writing) => {
  const found = elements.find(graceOf);
  const grace = found && graceOf(found);
  if (!grace) return { others: elements };

  const { minutes, kwh } = grace;
  const withTime = kwh > 0 ? '-with-energy' : '';
  const subtitle = t(
    `session:start.generic-tou-pricing.grace-period-subtitle${minutes > 0 ? withTime : '-energy-only'}`,
    {
      time: formatGracePeriodTime(minutes, t),
      energy: `${formatNumber(kwh, 1)} ${t('units:kwh-static')}`,
    },
  );
  return { subtitle, others: elements.filter((element) => element !== found) };
};

/** Whether `next` begins where `one` ends, under the same conditions. On certain days only, midnight ends both. */
const isContinuedBy = (one: PricingRestrictions, next: PricingRestrictions): boolean => {
  if (!(one.start_time && one.end_time && next.start_time && next.end_time)) return false;
  const seam = toMin(one.end_time) % DAY_MINUTES;
  const isForSomeDays = Boolean(one.day_of_week?.length || one.start_date || one.end_date);
  return (
    seam === toMin(next.start_time) &&
    !(seam === 0 && isForSomeDays) &&
    conditionsKey(one, 'start_time', 'end_time') === conditionsKey(next, 'start_time', 'end_time')
  );
};

const mergeConsecutiveZeroPricePeriods = (elements: readonly PricingElement[]): PricingElement[] => {
  const merged: PricingElement[] = [];
  for (const element of elements) {
    const before = merged.at(-1);
    const [earlier, next] = [conditionsOf(before ?? {}), conditionsOf(element)];
    const areFree = before && priceOf(before) === 0 && priceOf(element) === 0;
    if (areFree && conditionsKey(earlier) === conditionsKey(next)) continue;
    if (areFree && isContinuedBy(earlier, next))
      merged.splice(-1, 1, { ...before, restrictions: { ...earlier, end_time: next.end_time } });
    else merged.push(element);
  }
  return merged;
};

interface PricingElementRow {
  condition: string;
  price: string;
}

const buildPriceElements = (elements: readonly PricingElement[], writing: Writing): PricingElementRow[] =>
  mergeConsecutiveZeroPricePeriods(elements).map((element) => {
    const unit = getLocalizedUnitSuffix(element.priceComponents?.[0]?.type, writing.translation.t);
    return {
      condition: computeConditionLabel(conditionsOf(element), writing),
      price: writing.write(priceOf(element), unit),
    };
  });

const sectionsOf = (elements: readonly PricingElement[], writing: Writing) => {
  const { t } = writing.translation;
  const { specialDates, daysOfWeek, allOtherDays } = categorizePricingEntries(elements, conditionsOf);
  const weekDays = groupByWeekDays(daysOfWeek, conditionsOf).map(({ entry, days }) => ({
    ...entry,
    restrictions: { ...conditionsOf(entry), day_of_week: days },
  }));
  const hasParticularDays = specialDates.length + weekDays.length > 0;
  return [
    { title: t(PricingSectionTypeEnum.SPECIAL_DATES), listed: specialDates },
    { title: t(PricingSectionTypeEnum.DAY_OF_WEEK), listed: weekDays },
    { title: hasParticularDays ? t(PricingSectionTypeEnum.ALL_OTHER_DAYS) : '', listed: allOtherDays },
  ]
    .filter(({ listed }) => listed.length > 0)
    .map(({ title, listed }) => ({ title, rows: buildPriceElements(listed, writing) }));
};

/** One card for each kind of price that a tariff has elements for. */
export const pricingCards = (pricingElements: Tariff['pricingElements'], writing: Writing) =>
  Object.entries(pricingElements ?? {}).flatMap(([name, elements]) => {
    const type = name.toUpperCase();
    if (!isComponentType(type)) return [];
    const { subtitle, others } = takeGracePeriod(Array.isArray(elements) ? elements.filter(Boolean) : [], writing);
    return [
      { name, ...getCategoryDetails(type, writing.translation.t), subtitle, sections: sectionsOf(others, writing) },
    ];
  });

export type PricingCard = ReturnType<typeof pricingCards>[number];
