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
};
