/*
 * Shortens a list of week days to runs of neighbours. The days are put into the order of the week
 * and grouped, then each run is written as a day, a pair or a span.
 */
import { shortDayName } from '@/app/localisation/shortDayName';
import { DEFAULT_LANGUAGE } from '@/app/localisation/languageTags';
import type { Translation } from '@/app/localisation/texts';
import { areConsecutiveDays, DAY_ORDER, type DayOfWeekEnum } from '@/backend_client';

const runsOf = (days: readonly DayOfWeekEnum[]): DayOfWeekEnum[][] => {
  const runs: DayOfWeekEnum[][] = [];
  // Filtering the ordered week sorts the input and drops duplicates. Runs don't wrap round the end
  // of the week: Sunday and Monday give "Mon, Sun".
  for (const day of DAY_ORDER.filter((each) => days.includes(each))) {
    const run = runs.at(-1);
    const last = run?.at(-1);
    if (run && last && areConsecutiveDays(last, day)) run.push(day);
    else runs.push([day]);
  }
  return runs;
};

/** "Mon-Wed, Sat and Sun". */
export const formatDaysOfWeek = (
  days: readonly DayOfWeekEnum[] | null | undefined,
  translation?: Translation,
): string =>
  runsOf(days ?? [])
    .map((run) => {
      const [first = '', ...others] = run.map((day) => shortDayName(day, translation?.language ?? DEFAULT_LANGUAGE));
      const last = others.at(-1);
      if (!last) return first;
      return others.length === 1 ? `${first} ${translation?.t('common:and') ?? 'and'} ${last}` : `${first}-${last}`;
    })
    .join(', ');
