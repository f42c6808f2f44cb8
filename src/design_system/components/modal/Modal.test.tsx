import { NavigationContext } from '@react-navigation/core';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { AccessibilityInfo, BackHandler, Dimensions, Keyboard, Text } from 'react-native';
import type { PanGesture } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';

import { DialogText } from './DialogText';
import { Modal } from './Modal';

const onClose = jest.fn();
const onBackdropPress = jest.fn();
const question = (isVisible: boolean) => (
  <Modal isVisible={isVisible} onClose={onClose} onBackdropPress={onBackdropPress}>
    <Text>Delete the card?</Text>
  </Modal>
);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

it('asks to be closed by a press beside it, and stays until it is', () => {
  const { rerender } = render(question(true));
  // The second half of a double press on the button that opened the dialog.
  fireEvent.press(screen.getByRole('button'));
  expect(onClose).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(400));
  fireEvent.press(screen.getByRole('button'));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Delete the card?')).toBeOnTheScreen();

  rerender(question(false));
  expect(screen.queryByText('Delete the card?')).toBeNull();
});

it('closes the keyboard of the field behind it', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const { rerender } = render(question(false));
  expect(dismiss).not.toHaveBeenCalled();
  rerender(question(true));
  expect(dismiss).toHaveBeenCalledTimes(1);
});

it('has a phone’s screen reader say once what it asks', () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const asked = (isVisible: boolean, text: string) => (
    <Modal isVisible={isVisible}>
      <DialogText>{text}</DialogText>
    </Modal>
  );
  const { rerender } = render(asked(true, 'Pay 5 €?'));
  act(() => jest.advanceTimersByTime(100));
  // Closed for a moment, as while what it asks about is read again.
  rerender(asked(false, 'Pay 5 €?'));
  rerender(asked(true, 'Pay 5 €?'));
  act(() => jest.advanceTimersByTime(400));
  rerender(asked(true, 'Paying…'));
  act(() => jest.advanceTimersByTime(400));
  expect(say.mock.calls).toEqual([['Pay 5 €?']]);
});

it('takes the back button while it is shown', () => {
  const remove = jest.fn();
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
  const { rerender } = render(question(true));
  const onBack = listen.mock.lastCall?.[1] as (() => boolean) | undefined;
  expect(onBack?.()).toBe(true);
  expect(onBackdropPress).toHaveBeenCalledTimes(1);
  expect(remove).not.toHaveBeenCalled();

  rerender(question(false));
  expect(remove).toHaveBeenCalledTimes(1);
});

it('leaves the back button to a screen that covers its own', () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove: jest.fn() });
  const isFocused = jest.fn(() => false);
  const covered = { isFocused } as Partial<ContextType<typeof NavigationContext>> as ContextType<
    typeof NavigationContext
  >;
  render(<NavigationContext value={covered}>{question(true)}</NavigationContext>);
  const press = () => listen.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 });
  expect([press(), onBackdropPress.mock.calls.length]).toEqual([false, 0]);

  isFocused.mockReturnValue(true);
  expect([press(), onBackdropPress.mock.calls.length]).toEqual([true, 1]);
});

const fifth = Dimensions.get('window').height / 5;

it.each([
  { by: fifth, closes: 0 },
  { by: fifth + 1, closes: 1 },
  { by: -2 * fifth, closes: 0 },
])('closes $closes times after a drag by $by', ({ by, closes }) => {
  render(question(true));
  act(() => jest.advanceTimersByTime(400));
  act(() =>
    fireGestureHandler<PanGesture>(getByGestureTestId('modal-sheet'), [{ translationY: 0 }, { translationY: by }]),
  );
  expect(onClose).not.toHaveBeenCalled();

  act(() => jest.advanceTimersByTime(400));
  expect(onClose).toHaveBeenCalledTimes(closes);
});
