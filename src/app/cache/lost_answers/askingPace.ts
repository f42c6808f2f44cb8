/** How patiently the app finds out what became of a change that got no answer. Tests shorten it. */
export const askingPace = {
  pauseMs: 2000,
  /** For so long the backend may still be at a change whose answer was given up. */
  lateMs: 15_000,
};
