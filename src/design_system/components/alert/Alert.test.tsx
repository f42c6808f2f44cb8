import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';

import { Alert } from './Alert';
import { StorageAlert } from './StorageAlert';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const pressClose = () => fireEvent.press(screen.getByRole('button', { name: 'Close' }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an alert closes by itself after five seconds', () => {
  const onClose = jest.fn();
  render(<Alert title="Saved" autoDismiss onClose={onClose} />);
  pass(4900);
  expect(onClose).not.toHaveBeenCalled();
  pass(1000);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Saved')).toBeNull();
});

test('an alert that was closed by hand does not close again by itself', () => {
  const onClose = jest.fn();
  render(<Alert title="Saved" autoDismiss dismissable onClose={onClose} />);
  pass(1000);
  pressClose();
  pass(10_000);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a closed alert keeps its place for a second press, which would hit what moves up', () => {
  render(<Alert title="Saved" dismissable />);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { height: 80 } } });
  pressClose();
  pass(450);
  expect(getAnimatedStyle(screen.root)).toMatchObject({ height: 80 });
  pass(450);
  expect(screen.queryByText('Saved')).toBeNull();
});

test('a stored alert that was closed stays away, others come', () => {
  const alerts = (
    <>
      <StorageAlert storageId="tips.first" title="First" dismissable />
      <StorageAlert storageId="tips.second" title="Second" />
    </>
  );
  render(alerts);
  pressClose();
  screen.unmount();

  render(alerts);
  expect(screen.queryByText('First')).toBeNull();
  expect(screen.getByText('Second')).toBeTruthy();
});
