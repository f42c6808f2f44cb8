import { renderHook } from '@testing-library/react-native';

import { useTenPresses } from './useTenPresses';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['ten slow presses count', 10, 9999, 1],
  ['nine do not', 9, 0, 0],
  ['the eleventh begins anew', 19, 0, 1],
  ['a pause begins anew', 10, 10_000, 0],
])('%s', (_, presses, pause, times) => {
  const onTenth = jest.fn();
  const { result } = renderHook(() => useTenPresses(onTenth));
  for (let press = 0; press < presses; press += 1) {
    result.current.press();
    jest.advanceTimersByTime(pause);
  }
  expect(onTenth).toHaveBeenCalledTimes(times);
});
