let stay = new AbortController();
const leavers = new Set<() => void>();

/** From one user's leaving to the next one's. What is begun or held outside the store goes by it. */
export const userStay = {
  /** Take it before an `await`: once it is aborted, the user for whom the work began is gone. */
  signal: (): AbortSignal => stay.signal,

  /** For what a module holds of a user. */
  atEachEnd: (forget: () => void): void => void leavers.add(forget),

  end: (): void => {
    const ended = stay;
    stay = new AbortController();
    ended.abort();
    leavers.forEach((forget) => forget());
  },
};
