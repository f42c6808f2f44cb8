import type { RequestError } from './RequestError';

export const OVERTAKEN: RequestError = { message: 'A later change has taken its place', code: 'OVERTAKEN' };

const latest = new Map<string, symbol>();

/** Changes that may still be tried again, each known by its subject: "favorite/12/". */
export const runningChanges = {
  /** Takes the place of the earlier change of this subject. */
  begin: (subject: string) => {
    const change = Symbol(subject);
    latest.set(subject, change);
    const isOvertaken = () => latest.get(subject) !== change;
    const finish = () => {
      if (!isOvertaken()) latest.delete(subject);
    };
    return { isOvertaken, finish };
  },

  /** Ends the retries of all changes whose subject begins with `start`. */
  overtake: (start: string): void => {
    for (const subject of latest.keys()) if (subject.startsWith(start)) latest.delete(subject);
  },
};
