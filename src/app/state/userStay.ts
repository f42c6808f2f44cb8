let stay = new AbortController();
let began = Date.now();
let tokens = 0;
const leavers = new Set<() => void>();

/** The time from one user's leaving to the next one's. Work under way and what the store doesn't hold end with it. */
export const userStay = {
  /** Take it before an `await`: once it is aborted, the user for whom the work began is gone. */
  signal: (): AbortSignal => stay.signal,

  /** What was cut off by the app's end, or by a sign-out, was cut off before this moment. */
  began: (): number => began,

  /** For what runs later, when a dialog, a sheet or an effect ends: once this user is gone, it doesn't run any more. */
  forThisUser: <Arguments extends unknown[]>(run: (...args: Arguments) => void): ((...args: Arguments) => void) => {
    const isSameUser = userStay.sameUser();
    return (...args) => {
      if (isSameUser()) run(...args);
    };
  },

  /** For what is held of a user outside the store: `forget` runs when they leave. Call the result to unregister it. */
  atEachEnd: (forget: () => void): (() => void) => {
    leavers.add(forget);
    return () => void leavers.delete(forget);
  },

  /** A guest's token goes while the screens stay: requests on their way go on, but nothing is retried without the token. */
  endGuest: (): void => void (tokens += 1),

  /** Take it before an `await`; afterwards it tells whether the user, or the guest, is still the same. */
  sameUser: (): (() => boolean) => {
    const first = tokens;
    return () => first === tokens;
  },

  end: (): void => {
    const ended = stay;
    stay = new AbortController();
    began = Date.now();
    tokens += 1;
    ended.abort();
    leavers.forEach((forget) => forget());
  },
};
