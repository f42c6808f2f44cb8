/*
 * Checks on fake timers how an urgent change gets past a hanging one of the same subject without
 * being undone by it.
 */
import { inTurn, soonInTurn } from './inTurn';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a change that can’t wait is sent beside one that hangs, and is still the last to reach the backend', async () => {
  let letGo = () => {};
  const reached: string[] = [];
  const slow = new Promise<void>((resolve) => (letGo = resolve)).then(() => reached.push('schedule'));
  void inTurn('session', () => slow);
  const boost = soonInTurn('session', async () => reached.push('boost'));
  await jest.advanceTimersByTimeAsync(1000);
  expect(reached).toEqual([]);
  // Six seconds in all: the wait for the hanging change is over by now, though not after the
  // first.
  await jest.advanceTimersByTimeAsync(5000);
  await boost;
  expect(reached).toEqual(['boost']);
  letGo();
  await jest.advanceTimersByTimeAsync(0);
  // The late schedule would have overwritten the boost, so the boost is sent a second time.
  expect(reached).toEqual(['boost', 'schedule', 'boost']);
});
