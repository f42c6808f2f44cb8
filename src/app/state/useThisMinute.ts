import { useSyncExternalStore } from 'react';

import { everySecond } from './everySecond';

const MINUTE = 60_000;
const thisMinute = () => Math.floor(Date.now() / MINUTE) * MINUTE;

/** The time of day for what changes with it, such as a price: its component renders again with each minute. */
export const useThisMinute = (): Date => new Date(useSyncExternalStore(everySecond, thisMinute));
