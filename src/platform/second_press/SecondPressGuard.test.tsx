import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { SecondPressGuard } from './SecondPressGuard';

it.each([
  ['what has come in its place is held back', { isConnected: false }, 250, 100, 1],
  ['what has come in the same view is held back', { textContent: 'Stop' }, 250, 100, 1],
  ['the same button takes the next', {}, 250, 100, 0],
  ['what has come half a second ago takes the next', { isConnected: false }, 700, 100, 0],
  ['what lies elsewhere takes the next', { isConnected: false }, 250, 160, 0],
])('after a press, %s', (_what, change, timestamp, pageY, times) => {
  render(
    <SecondPressGuard>
      <Text>App</Text>
    </SecondPressGuard>,
  );
  const target = { textContent: 'Boost', isConnected: true };
  const stopPropagation = jest.fn();
  const touch = (nativeEvent: object) => {
    const event = { target, nativeEvent, stopPropagation };
    fireEvent(screen.root, 'startShouldSetResponderCapture', event);
    fireEvent(screen.root, 'touchEnd', event);
  };
  touch({ pageX: 100, pageY: 100, timestamp: 0 });
  Object.assign(target, change);
  touch({ pageX: 100, pageY, timestamp });
  expect(stopPropagation).toHaveBeenCalledTimes(times);
});
