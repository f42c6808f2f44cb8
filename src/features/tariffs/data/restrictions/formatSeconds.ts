/*
 * Words a number of seconds, in short translated units or in full English.
 */
import type { Translate } from '@/app/localisation/texts';

import { inEnglish } from './inEnglish';

const counted = (count: number, unit: string): string => `${count} ${unit}${count > 1 ? 's' : ''}`;

/** How long a session has lasted: "45 s", "2 min", "1 h 1 min"; without texts "1 hour 1 minute". */
export const formatSeconds = (seconds: number, t?: Translate): string => {
  if (seconds === 0) return (t ?? inEnglish)('session:start.restriction-labels.start');
  if (t && seconds < 60) return `${seconds} ${t('units:second-static')}`;
  const inMinutes = (minutes: number) =>
    t ? `${minutes} ${t('units:per-minute').replace('/', '')}` : counted(minutes, 'minute');
  // Rounds to the nearest minute, so 90 gives 2, and 3599 gives 60 minutes rather than an hour.
  if (seconds < 3600) return inMinutes(Math.round(seconds / 60));
  const hours = Math.floor(seconds / 3600);
  // From an hour on, leftover seconds are dropped, not rounded: 7322 leaves 122 after 2 hours,
  // which is 2 minutes.
  const minutes = Math.floor((seconds % 3600) / 60);
  const inHours = t ? `${hours} ${t('units:hour-static')}` : counted(hours, 'hour');
  return minutes === 0 ? inHours : `${inHours} ${inMinutes(minutes)}`;
};
