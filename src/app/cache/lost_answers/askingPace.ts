/** How patiently the app finds out what became of a change that got no answer. Tests shorten it. */
export const askingPace = {
  pauseMs: 2000,
  /** For so long the backend may still be at work on a change after the app has stopped waiting for the answer. */
  lateMs: 15_000,
};
