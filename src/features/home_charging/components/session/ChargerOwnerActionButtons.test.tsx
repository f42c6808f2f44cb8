/*
 * Follows the owner's stop button from the press to the toast, with the SDK, the toast and the
 * clock replaced. By default the charger agrees to a stop while each later read still finds
 * session 7 active, so the stop looks ignored. Time moves only through pass, as a stop counts as
 * failed only after a wait.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { ChargingSession } from '@/backend_client';

import { renderInApp } from '../../../../../test/renderInApp';
import { ChargerOwnerActionButtons } from './ChargerOwnerActionButtons';

/**
 * Jest lifts jest.mock above the imports and lets its factories use outer variables only if their
 * names begin with "mock".
 */
const mockEnd = jest.fn(async () => ({ session: { id: '7', status: 'active' } }));
const mockChargers = jest.fn(async () => [{ evses: [{ session: { id: '7', status: 'active' } }] }]);
const mockToast = jest.fn();

jest.mock('@/design_system/components/toast/useToast', () => ({ useToast: () => ({ showErrorToast: mockToast }) }));
jest.mock('@/app/backend/mobileSdk', () => ({
  getMobileSDK: () => ({
    // Returns the same object, so that a call chained after until still finds sessions and
    // personal.
    until() {
      return this;
    },
    sessions: () => ({ createSessionEnd: mockEnd }),
    personal: () => ({ getPersonalChargePoints: mockChargers }),
  }),
}));
jest.useFakeTimers();

const button = (status: ChargingSession['status'], id = '7') => (
  <ChargerOwnerActionButtons session={{ id, status } as ChargingSession} />
);
/**
 * The async form also lets pending promises settle between timers, so answers and the renders they
 * cause are done when this resolves.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const stop = async () => {
  fireEvent.press(screen.getByRole('button'));
  await pass(1);
};

// Empties the records of calls but keeps the implementations given to jest.fn, so the default
// answers still hold.
beforeEach(() => jest.clearAllMocks());

test('a stop that the charger agreed to and ignored can be tried again after a minute', async () => {
  renderInApp(button('active'));
  await stop();
  await stop();
  expect(mockEnd).toHaveBeenCalledTimes(1);
  // With this the minute is over: the chargers are read again, session 7 is still active, and the
  // stop fails once and is forgotten, which frees the button.
  await pass(60);
  expect(mockToast).toHaveBeenCalledTimes(1);
  await stop();
  expect(mockEnd).toHaveBeenCalledTimes(2);
});

test('while one car is being stopped, that at another charger can be stopped too', async () => {
  renderInApp(
    <>
      {button('active', '7')}
      {button('active', '8')}
    </>,
  );
  for (const each of screen.getAllByRole('button')) {
    fireEvent.press(each);
    await pass(1);
  }
  expect(mockEnd.mock.calls).toEqual([[{ session_id: '7' }], [{ session_id: '8' }]]);
});

test('a stop that takes the charger long is no failure', async () => {
  const { store, rerender } = renderInApp(button('active'));
  await stop();
  rerender(<Provider store={store}>{button('stopping')}</Provider>);
  await pass(100);
  expect(mockToast).not.toHaveBeenCalled();
});

test('a stop whose event was missed, as on a locked phone, is no failure', async () => {
  // Only the next read says finished. The button keeps its active session, as if the event had
  // never arrived.
  mockChargers.mockResolvedValueOnce([{ evses: [{ session: { id: '7', status: 'finished' } }] }]);
  renderInApp(button('active'));
  await stop();
  await pass(60);
  expect(mockToast).not.toHaveBeenCalled();
});
