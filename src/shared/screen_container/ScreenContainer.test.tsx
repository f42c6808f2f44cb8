import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { genericAppStateReducer, offline, online } from '@/app/state/genericAppState';
import { onReachabilityChange } from '@/platform/reachability/onReachabilityChange';

import { ScreenContainerScrollView } from './ScreenContainerScrollView';
import { ScreenContainerView } from './ScreenContainerView';
import type { ContainerProps } from './useContainerContent';

const mockGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({ canGoBack: () => true, goBack: mockGoBack }),
}));

const store = configureStore({ reducer: { genericAppState: genericAppStateReducer } });
const BODY = 'The body';
const ERROR = 'Something went wrong. Please try again';
const OFFLINE = /There is no connection/;

const show = (container: ContainerProps, Container: typeof ScreenContainerView = ScreenContainerView) =>
  render(
    <Provider store={store}>
      <Container {...container}>
        <Text>{BODY}</Text>
      </Container>
    </Provider>,
  );

const onScreen = () => ({
  body: screen.queryByText(BODY) !== null,
  loading: screen.queryAllByRole('progressbar').length > 0,
  error: screen.queryByText(ERROR) !== null,
  offline: screen.queryByText(OFFLINE) !== null,
});
const nothing = { body: false, loading: false, error: false, offline: false };
const failed = { show: true };

test.each<[ContainerProps, Partial<typeof nothing>]>([
  [{}, { body: true, offline: true }],
  [{ errorComponent: { show: false } }, { body: true, offline: true }],
  [{ errorComponent: failed }, { error: true, offline: true }],
  [
    { errorComponent: failed, showLoading: true, skeletonLoaderType: 'Help' },
    { loading: true, offline: true },
  ],
  [{ errorComponent: failed, showLoading: true, skeletonLoaderType: 'PublicCharging' }, { loading: true }],
  [{ showLoading: true }, { loading: true }],
])('offline, %j shows %j', (container, expected) => {
  store.dispatch(offline());
  for (const Container of [ScreenContainerView, ScreenContainerScrollView]) {
    show(container, Container);
    expect(onScreen()).toEqual({ ...nothing, ...expected });
    screen.unmount();
  }
});

test('a warning that was closed comes again with the next loss of the network', () => {
  jest.useFakeTimers();
  store.dispatch(offline());
  show({ offlineMessage: 'No way out' });
  fireEvent.press(screen.getByLabelText('Close'));
  act(() => jest.runAllTimers());
  expect(screen.queryByText('No way out')).toBeNull();
  act(() => void store.dispatch(online()));
  act(() => void store.dispatch(offline()));
  screen.getByText('No way out');
  jest.useRealTimers();
});

test('an error page tries again, and goes back or where the screen wants', () => {
  const [onErrorRetry, onErrorNavigateHandler] = [jest.fn(), jest.fn()];
  show({ errorComponent: { show: true, onErrorRetry, message: 'No chargers' } });
  screen.getByText('No chargers');
  fireEvent.press(screen.getByText('Retry'));
  expect(onErrorRetry).toHaveBeenCalledTimes(1);
  const [tellOfNetwork] = jest.mocked(onReachabilityChange).mock.lastCall ?? [];
  for (const isReachable of [false, true, true]) tellOfNetwork?.(isReachable);
  expect(onErrorRetry).toHaveBeenCalledTimes(2);
  fireEvent.press(screen.getByText('Go back'));
  expect(mockGoBack).toHaveBeenCalledTimes(1);

  screen.unmount();
  show({ errorComponent: { show: true, onErrorNavigateHandler } });
  expect(screen.queryByText('Retry')).toBeNull();
  fireEvent.press(screen.getByText('Go back'));
  expect([onErrorNavigateHandler.mock.calls.length, mockGoBack.mock.calls.length]).toEqual([1, 1]);
});
