let stay = new AbortController();
let tokens = 0;
const leavers = new Set<() => void>();

/** From one user's leaving to the next one's. What is begun or held outside the store goes by it. */
export const userStay = {
  /** Take it before an `await`: once it is aborted, the user for whom the work began is gone. */
  signal: (): AbortSignal => stay.signal,

  /** What is to be done later, when a dialog, a sheet or an effect ends. Once this user is gone, it is done no more. */
  forThisUser: <Arguments extends unknown[]>(run: (...args: Arguments) => void): ((...args: Arguments) => void) => {
    const isSameUser = userStay.sameUser();
    return (...args) => {
      if (isSameUser()) run(...args);
    };
  },

  /** For what is held of a user outside the store. The answer takes it back. */
  atEachEnd: (forget: () => void): (() => void) => {
    leavers.add(forget);
    return () => void leavers.delete(forget);
  },

  /** A guest's token goes while the screens stay: requests on their way go on, but nothing is retried without the token. */
  endGuest: (): void => void (tokens += 1),

  /** Take it before an `await`; it tells whether the user is still there, be it a guest. */
  sameUser: (): (() => boolean) => {
    const first = tokens;
    return () => first === tokens;
  },

  end: (): void => {
    const ended = stay;
    stay = new AbortController();
    tokens += 1;
    ended.abort();
    leavers.forEach((forget) => forget());
  },
};
