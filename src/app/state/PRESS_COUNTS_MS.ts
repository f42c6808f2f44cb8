/** Who comes back to the app later than this may have another car before them: what they had pressed costs them nothing any more. */
export const PRESS_COUNTS_MS = 15 * 60_000;
