import { HeaderHeightContext } from '@react-navigation/elements';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Keyboard, StyleSheet } from 'react-native';

import { KeyboardAvoidingViewComponent } from './KeyboardAvoidingViewComponent';
import { Sheet } from './Sheet';

const HEADER = 100;
const KEYBOARD = 300;

test.each([
  ['a whole screen', false, 0],
  ['a sheet that begins lower', true, 60],
])('the keyboard covers nothing of %s', async (_, isSheet, top) => {
  const listen = jest.spyOn(Keyboard, 'addListener');
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  render(
    <HeaderHeightContext value={HEADER}>
      <Sheet isSheet={isSheet}>
        <KeyboardAvoidingViewComponent testID="page" />
      </Sheet>
    </HeaderHeightContext>,
  );
  const window = Dimensions.get('window').height;
  const layout = { x: 0, y: 0, width: 390, height: window - top - HEADER };
  const event = { nativeEvent: { layout }, persist: () => undefined };
  await act(async () => fireEvent(screen.getByTestId('page'), 'layout', event));
  const comes = listen.mock.calls.findLast(([event]) => event === 'keyboardWillShow')?.[1];
  await act(async () => comes?.({ endCoordinates: { screenY: window - KEYBOARD } } as never));
  expect(StyleSheet.flatten(screen.getByTestId('page').props.style)).toMatchObject({ paddingBottom: KEYBOARD });
});
