import type { Intervention } from '../local_backend/control/Interventions';
import { eventually } from './eventually';
import type { TestApp } from './openApp';

type Fault = Omit<Intervention, 'verb' | 'path'>;

/** Something that a user has the backend do, and how to find out whether it was done. */
export interface Action<Result> {
  /** The request that does it: `{ verb: 'POST', path: '/app/session/{id}/end' }`. */
  request: Pick<Intervention, 'verb' | 'path'>;
  /** Prepares what the action needs. Runs before each case, after the file's `beforeEach`. */
  prepare?: () => Promise<unknown>;
  /** Presses the button once, by the function that the button calls. */
  press: () => Promise<Result>;
  /** Whether the app tells the user that it is done: by the results of the presses, or by what the store shows. */
  isSaidDone: (results: Result[]) => boolean | Promise<boolean>;
  /** How often the backend has done it. Ask the backend itself, never the app's cache. */
  timesDone: () => Promise<number>;
  /** The statuses with which the backend refuses the action; 422 when missing. */
  refusals?: number[];
  /** The app repeats the request by itself, so the action succeeds after a fault. */
  isRetried?: boolean;
  /** The app sends the request again only when no answer came. */
  isSentAgain?: boolean;
}

/**
 * Declares the tests of one action. Its request is dropped before and after the backend has acted, alone or together
 * with the reads that follow; it is kept waiting; it is refused; and its button is pressed twice. Each time the backend
 * must act once at most, and the app must say the same as the backend.
 * For Node only: a browser resends a POST whose connection closes.
 */
export const tryFaults = <Result>(name: string, app: () => TestApp, action: Action<Result>): void => {
  const { request, refusals = [422], isRetried = false, isSentAgain = isRetried } = action;
  const afterFailure = Number(isRetried);
  const cases: [what: string, fault: Fault, presses: number, timesDone: number, readsLost?: number][] = [
    ['dropped before the backend acted', { loseAnswer: true, status: 500 }, 1, Number(isSentAgain)],
    ['dropped after the backend acted', { loseAnswer: true }, 1, 1],
    ['dropped after the backend acted, and the next reads too', { loseAnswer: true }, 1, 1, 3],
    ['kept waiting', {}, 1, 1],
    ['pressed twice', {}, 2, 1],
    ...refusals.map((status): (typeof cases)[number] => [
      `refused with ${status}`,
      { status, body: { message: 'Not now.' } },
      1,
      afterFailure,
    ]),
  ];

  describe(name, () => {
    test.each(cases)('%s', async (_, fault, presses, timesDone, readsLost = 0) => {
      const { control } = app();
      await action.prepare?.();
      const before = await action.timesDone();
      const held = await control.hold({ ...request, ...fault });

      const pressed = Promise.all(Array.from({ length: presses }, () => action.press()));
      await held.reached();
      if (readsLost > 0) await control.intervene({ verb: 'GET', path: '*', loseAnswer: true, times: readsLost });
      await held.letGo();
      const results = await pressed;

      // The app may have to read again before it knows.
      await eventually(async () => {
        expect({
          faultsNotMet: await control.waitingInterventions(),
          timesDone: (await action.timesDone()) - before,
          isSaidDone: await action.isSaidDone(results),
        }).toEqual({ faultsNotMet: [], timesDone, isSaidDone: timesDone > 0 });
      });
    });
  });
};
