/** More than a slow network explains. */
const TOLERANCE = 60_000;

let ahead = 0;

/** The backend's time, by which sessions and reservations run. A phone's clock may have been set by hand. */
export const backendClock = {
  now: (): number => Date.now() + ahead,

  /** `date` is when the backend answered what was sent at `sentAt`. Where that is plausible, the device's clock holds. */
  compare: (date: unknown, sentAt: number): void => {
    const answeredAt = Date.parse(String(date));
    if (Number.isNaN(answeredAt)) return;
    const now = Date.now();
    const isPlausible = sentAt - TOLERANCE < answeredAt && answeredAt < now + TOLERANCE;
    ahead = isPlausible ? 0 : answeredAt - now;
  },

  /**
   * What the backend has begun at a request, or not long before, has neither expired nor yet to come. It tells the time
   * in browsers, which can't read when a backend of another host has answered.
   */
  compareBegun: (date: string | undefined, minutes: number | undefined, sentAt: number): void => {
    const age = backendClock.now() - Date.parse(date ?? '');
    if (age < 0 || age >= (minutes ?? 0) * 60_000) backendClock.compare(date, sentAt);
  },
};
