export interface Duration {
  days?: number;
  hours?: number;
  minutes?: number;
  seconds?: number;
}

/** Whole units. Units that count 0 are left out, except the seconds of a duration below a second. */
export const calculateDuration = (seconds: number): Duration => {
  const total = Math.trunc(seconds);
  if (!(total > 0)) return { seconds: 0 };
  const units = {
    days: Math.floor(total / 86_400),
    hours: Math.floor(total / 3600) % 24,
    minutes: Math.floor(total / 60) % 60,
    seconds: total % 60,
  };
  return Object.fromEntries(Object.entries(units).filter(([, count]) => count > 0));
};
