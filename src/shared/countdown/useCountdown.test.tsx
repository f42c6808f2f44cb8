/*
 * Runs the hook on fake timers, which replace the clock too. Advancing them moves both on, while
 * setting the system time moves the clock alone, as if the app had slept.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useCountdown } from './useCountdown';

jest.mock('../operator_formats/useLocalizationSettings', () => ({ useLocalizationSettings: () => ({ data: {} }) }));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const open = () => {
  const onCountdownFinished = jest.fn();
  const { result } = renderHook(() => useCountdown({ onCountdownFinished }));
  // The text is read after `act`, when the new state has been rendered and the effect has set the
  // next timeout.
  const after = (milliseconds: number) => {
    act(() => jest.advanceTimersByTime(milliseconds));
    return result.current.remainingTime;
  };
  return { countdown: () => result.current, after, onCountdownFinished };
};

test('counts to the end, and tells it once', () => {
  const { countdown, after, onCountdownFinished } = open();
  act(() => countdown().startCountdown(3));
  // After 999 ms there are 2001 ms left, which still round up to 3; one more makes it 2.
  expect([after(0), after(999), after(1), after(1000)]).toEqual(['3s', '3s', '2s', '1s']);
  expect(onCountdownFinished).not.toHaveBeenCalled();
  expect([after(1000), after(5000)]).toEqual(['0s', '0s']);
  expect(onCountdownFinished).toHaveBeenCalledTimes(1);
  expect(countdown().isActive).toBe(true);

  // The time shown stays 0 here, but the new end time runs the effect again, so this start is told
  // as well.
  act(() => countdown().startCountdown(0));
  expect(onCountdownFinished).toHaveBeenCalledTimes(2);
});

test('stopped, it stands at 0 and tells nothing', () => {
  const { countdown, after, onCountdownFinished } = open();
  act(() => countdown().startCountdown(3));
  after(1000);
  act(() => countdown().stopCountdown());
  expect(after(5000)).toBe('0s');
  expect(onCountdownFinished).not.toHaveBeenCalled();
});

test('time that the app has slept through is gone', () => {
  const { countdown, after } = open();
  act(() => countdown().startCountdown(300));
  // No timer fires here. The next one finds 300 - 60 - 1 = 239 seconds left.
  jest.setSystemTime(Date.now() + 60_000);
  expect(after(1000)).toBe('3m 59s');
});

test('a clock that is set back doesn’t hold it', () => {
  const { countdown, after } = open();
  act(() => countdown().startCountdown(300));
  // By the clock more than an hour is left now, so the count has to go down by one from what was
  // shown.
  jest.setSystemTime(Date.now() - 3_600_000);
  expect([after(1000), after(1000)]).toEqual(['4m 59s', '4m 58s']);
});
