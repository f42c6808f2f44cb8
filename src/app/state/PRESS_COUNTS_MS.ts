/** A press counts this long. Drivers who come back later may stand at another car, and pay nothing for the old press. */
export const PRESS_COUNTS_MS = 15 * 60_000;
