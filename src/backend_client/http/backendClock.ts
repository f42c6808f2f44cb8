/** A difference that no slow network explains. */
const TOLERANCE = 60_000;

let ahead = 0;

/** The backend's time, by which sessions and reservations run. A phone's clock may have been set by hand. */
export const backendClock = {
  now: (): number => Date.now() + ahead,

  /** `date`: when the backend answered what was sent at `sentAt`. If that is plausible, the device's clock is right. */
  compare: (date: unknown, sentAt: number): void => {
    const answeredAt = Date.parse(String(date));
    if (Number.isNaN(answeredAt)) return;
    const now = Date.now();
    const isPlausible = sentAt - TOLERANCE < answeredAt && answeredAt < now + TOLERANCE;
    ahead = isPlausible ? 0 : answeredAt - now;
  },

  /**
   * For browsers, which can't read when a backend of another host has answered. `date`: when something began at this
   * request, or not long before, to last for `minutes`. If it seems to be over, or yet to begin, the clock is wrong.
   */
  compareBegun: (date: string | undefined, minutes: number | undefined, sentAt: number): void => {
    const age = backendClock.now() - Date.parse(date ?? '');
    if (age < 0 || age >= (minutes ?? 0) * 60_000) backendClock.compare(date, sentAt);
  },
};
