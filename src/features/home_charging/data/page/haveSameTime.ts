const SEASONS = [Date.UTC(2026, 0), Date.UTC(2026, 6)];

const known = new Map<string, string>();

/** What the clocks of a zone show in winter and in summer. A page asks with each piece of news. */
const clocksOf = (timeZone: string): string => {
  const clocks =
    known.get(timeZone) ??
    SEASONS.map((moment) =>
      new Intl.DateTimeFormat('en', { timeZone, day: 'numeric', hour: 'numeric', minute: 'numeric' }).format(moment),
    ).join();
  known.set(timeZone, clocks);
  return clocks;
};

/** Zones change their names: a phone may be in "Europe/Kiev" where the backend says "Europe/Kyiv". */
export const haveSameTime = (one: string, other: string): boolean => {
  if (one === other) return true;
  try {
    return clocksOf(one) === clocksOf(other);
  } catch {
    // The device doesn't know one of them.
    return false;
  }
};
