import { roundToNearestMinutes } from 'date-fns/roundToNearestMinutes';

export const roundToNearest10Minutes = (date: Date): Date => roundToNearestMinutes(date, { nearestTo: 10 });
