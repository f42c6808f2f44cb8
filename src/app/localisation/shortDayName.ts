import { DayOfWeekEnum, positionIn } from '@/backend_client';

import { DEFAULT_LANGUAGE, toServerLanguage } from './languageTags';

const DAY = 24 * 60 * 60 * 1000;
const MONDAY = Date.UTC(2024, 0, 1);

/** "Mon", "Mo", "จ.": cutting the whole name short would make some languages' days alike. */
export const shortDayName = (day: DayOfWeekEnum, language: string): string =>
  new Intl.DateTimeFormat([toServerLanguage(language), DEFAULT_LANGUAGE], { weekday: 'short', timeZone: 'UTC' }).format(
    MONDAY + positionIn(DayOfWeekEnum, day) * DAY,
  );
