/*
 * Drives the native `geolocation` through a mocked expo-location and simulated returns to the app,
 * counting how often the system is asked, watched or offered its settings dialog. Implementations
 * set with `mockResolvedValue` outlast a test, so the tests set the permission answers they rely
 * on and reset or clear the mocks whose calls they count.
 */
import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location';
import { AppState } from 'react-native';

import { geolocation } from './geolocation';

jest.mock('expo-location', () => ({
  Accuracy: {},
  getCurrentPositionAsync: jest.fn(async () => ({ coords: { latitude: 52, longitude: 13 } })),
  getForegroundPermissionsAsync: jest.fn(async () => ({ granted: false, canAskAgain: true })),
  requestForegroundPermissionsAsync: jest.fn(async () => ({ granted: false })),
  watchPositionAsync: jest.fn(),
}));

// `currentPosition` sets a timeout; with fake timers no test waits for it, and advancing by 0 lets
// pending promises settle.
jest.useFakeTimers();

test('a user who allows it later, in the settings, is located on return', async () => {
  // The spy still calls through; it is there to get hold of the registered handler, which
  // `comeBack` calls with 'active'.
  const onChange = jest.spyOn(AppState, 'addEventListener');
  const listener = jest.fn();
  const removed = jest.fn();
  const stop = geolocation.watchPosition(listener);
  const comeBack = async (granted: boolean) => {
    jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({ granted } as never);
    onChange.mock.lastCall?.[1]('active');
    await jest.advanceTimersByTimeAsync(0);
  };
  // Reports a position before the watch itself resolves, so the listener must already be served by
  // then.
  jest.mocked(watchPositionAsync).mockImplementation(async (_options, tell) => {
    (tell as (found: object) => void)({ coords: { latitude: 52, longitude: 13 } });
    return { remove: removed };
  });
  // This return arrives while the opening question is still pending, so `isStarting` makes the
  // watch ignore it.
  await comeBack(false);
  expect(listener).not.toHaveBeenCalledWith({ position: expect.anything() });
  // The first granted return starts the watch; the second finds it running and must not start
  // another.
  await comeBack(true);
  await comeBack(true);
  expect(listener).toHaveBeenLastCalledWith({ position: { latitude: 52, longitude: 13 } });
  expect(watchPositionAsync).toHaveBeenCalledTimes(1);
  // A watch that iOS has ended begins again.
  jest.mocked(watchPositionAsync).mock.lastCall?.[2]?.('Location services are disabled');
  // The error callback has marked the watch as failed, so this return removes it and starts the
  // second one.
  await comeBack(true);
  expect(watchPositionAsync).toHaveBeenCalledTimes(2);
  // The one question came from the opening start; returns only look the permission up.
  expect(requestForegroundPermissionsAsync).toHaveBeenCalledTimes(1);
  stop();
  // One removal for the failed watch at its restart, one for its successor at `stop`.
  expect(removed).toHaveBeenCalledTimes(2);
});

test('Android’s offer to switch its location services on comes once, though the dialog’s end counts as a return', async () => {
  const onChange = jest.spyOn(AppState, 'addEventListener');
  jest.mocked(requestForegroundPermissionsAsync).mockResolvedValue({ granted: true } as never);
  // The first attempt fails like a declined offer and leaves no watch behind, so the next return
  // tries again.
  const watch = jest.mocked(watchPositionAsync).mockReset().mockRejectedValueOnce(new Error('Unsatisfied settings'));
  watch.mockResolvedValue({ remove: jest.fn() });
  geolocation.watchPosition(jest.fn());
  await jest.advanceTimersByTimeAsync(0);
  onChange.mock.lastCall?.[1]('active');
  await jest.advanceTimersByTimeAsync(0);
  // Only the opening start may show the dialog. If the return showed it too, closing it would
  // count as another return, and so on without end.
  expect(watch.mock.calls.map(([options]) => options.mayShowUserSettingsDialog)).toEqual([true, false]);
});

test('all who want the position at once share one question', async () => {
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({ granted: false, canAskAgain: true } as never);
  const ask = jest
    .mocked(requestForegroundPermissionsAsync)
    .mockReset()
    .mockResolvedValue({ granted: false } as never);
  const listeners = [jest.fn(), jest.fn()];
  listeners.forEach((listener) => geolocation.watchPosition(listener));
  await jest.advanceTimersByTimeAsync(0);
  // The second listener finds the first one's promise in `asking` and waits for it, yet both are
  // told of the refusal, error 1.
  expect(ask).toHaveBeenCalledTimes(1);
  listeners.forEach((listener) => expect(listener).toHaveBeenCalledWith({ error: 1 }));
});

test.each([
  ['with leave the system asks nothing, which on Android would take the app away and back', { granted: true }, 0],
  ['a question that was merely closed comes again', { granted: false, canAskAgain: false }, 1],
])('%s', async (_, held, questions) => {
  jest
    .mocked(requestForegroundPermissionsAsync)
    .mockReset()
    .mockResolvedValue({ granted: true } as never);
  // In the second case `canAskAgain` is false and the question is put all the same: the code goes
  // by `granted` alone.
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue(held as never);
  expect(await geolocation.currentPosition()).toEqual({ position: { latitude: 52, longitude: 13 } });
  expect(requestForegroundPermissionsAsync).toHaveBeenCalledTimes(questions);
});

test('on return Android doesn’t offer to switch its location services on: that dialog would end with another return', async () => {
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({ granted: true } as never);
  // Clears the recorded calls but keeps the implementation, which still has to deliver a position.
  const find = jest.mocked(getCurrentPositionAsync).mockClear();
  await geolocation.currentPosition();
  await geolocation.currentPosition(false);
  // Without an argument `mayAsk` is true, hence the first value; the second call passes false on
  // to the option.
  expect(find.mock.calls.map(([options]) => options?.mayShowUserSettingsDialog)).toEqual([true, false]);
});
