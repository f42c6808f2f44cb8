import { fireEvent, render, screen } from '@testing-library/react-native';
import { type GestureResponderEvent, Text } from 'react-native';

import { isSecondPress } from './isSecondPress';
import { SecondPressGuard } from './SecondPressGuard';

const AT_ONCE = [100, 250, 400];

it.each([
  ['what has come in its place takes none', { isConnected: false }, {}, AT_ONCE, [true, true, true]],
  ['what has come in the same view takes none', { textContent: 'Stop' }, {}, AT_ONCE, [true, true, true]],
  ['the same button takes the next', {}, {}, AT_ONCE, [false, false, false]],
  ['what has come half a second ago takes the next', { isConnected: false }, {}, [700], [false]],
  ['what lies elsewhere takes the next', { isConnected: false }, { pageY: 160 }, [250], [false]],
  ['a touch beside another finger takes the next', { isConnected: false }, { touches: [{}, {}] }, [250], [false]],
  ['who goes on is heard after a second', { isConnected: false }, {}, [400, 800, 1200], [true, true, false]],
])('after a press, %s', (_what, change, next, times, expected) => {
  render(
    <SecondPressGuard>
      <Text>App</Text>
    </SecondPressGuard>,
  );
  const press = (target: object, touch: object) => {
    const event = {
      target,
      nativeEvent: { identifier: '0', touches: [{}], pageX: 100, pageY: 100, ...touch },
    } as GestureResponderEvent;
    fireEvent(screen.root, 'startShouldSetResponderCapture', event);
    // Neither another finger's press nor a keyboard's is held back. The end of a touch isn't always heard.
    for (const other of [{ identifier: '1' }, {}])
      expect(isSecondPress({ nativeEvent: other } as GestureResponderEvent)).toBe(false);
    const isSecond = isSecondPress(event);
    fireEvent(screen.root, 'touchEnd', event);
    return isSecond;
  };
  const boost = { textContent: 'Boost', isConnected: true };
  press(boost, { timestamp: 0 });
  Object.assign(boost, change);
  const shown = boost.isConnected ? boost : { textContent: 'Stop', isConnected: true };
  expect(times.map((timestamp) => press(shown, { ...next, timestamp }))).toEqual(expected);
});
