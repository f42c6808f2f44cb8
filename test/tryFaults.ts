import type { Intervention } from '../local_backend/control/Interventions';
import { eventually } from './eventually';
import type { TestApp } from './openApp';

type Fault = Omit<Intervention, 'verb' | 'path'>;

/** Something that a user has the backend do, and how to tell what came of it. */
export interface Action<Result> {
  /** The request that does it: `{ verb: 'POST', path: '/app/session/{id}/end' }`. */
  request: Pick<Intervention, 'verb' | 'path'>;
  /** What has to be there first. Runs before each case, after the file's `beforeEach`. */
  prepare?: () => Promise<unknown>;
  /** One press, by the same function that the button calls. */
  press: () => Promise<Result>;
  /** Whether the user is told that it is done, by what the presses came to or by what the store shows. */
  isSaidDone: (results: Result[]) => boolean | Promise<boolean>;
  /** How often the backend has done it. Ask the backend, never the app's cache. */
  timesDone: () => Promise<number>;
  /** The statuses with which the backend refuses it; 422 when missing. */
  refusals?: number[];
  /** The app sends it again by itself, so it gets through after a fault. */
  isRetried?: boolean;
  /** Only where no answer came is it sent again. */
  isSentAgain?: boolean;
}

/**
 * Declares the tests of one action: its request is dropped before and after the backend acted, alone or with the reads
 * that follow, kept waiting and refused, and its button is pressed twice. Each time the backend does it once at most, and
 * the app's word equals the backend's.
 *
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
