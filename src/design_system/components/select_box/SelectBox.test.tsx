/*
 * Checks that the card and its delete button react to presses separately, and how the test ids of
 * the parts are formed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { SelectBox } from './SelectBox';

it('is chosen and deleted apart; only the deleting can be disabled', () => {
  const onPress = jest.fn();
  const onDeletePress = jest.fn();
  const card = (disabled: boolean) => (
    <SelectBox title="Visa" testID="card" {...{ onPress, onDeletePress, disabled }} />
  );
  const { rerender } = render(card(false));
  fireEvent.press(screen.getByTestId('card-select-box-delete-button'));
  expect([onPress.mock.calls.length, onDeletePress.mock.calls.length]).toEqual([0, 1]);

  // Disabled, the delete button adds no call and stays at 1, while the card still answers and goes
  // from 0 to 1.
  rerender(card(true));
  fireEvent.press(screen.getByTestId('card-select-box-delete-button'));
  fireEvent.press(screen.getByRole('radio', { name: 'Visa' }));
  expect([onPress.mock.calls.length, onDeletePress.mock.calls.length]).toEqual([1, 1]);
});

it('makes the test ids of its parts from the two given parts', () => {
  const onPress = jest.fn();
  render(<SelectBox title="Visa" testID="card" dynamicTestIdPart="7" staticTestIdPart="-method" onPress={onPress} />);
  expect(screen.getByTestId('7-method-select-box-title')).toHaveTextContent('Visa');
  expect(screen.queryByTestId('card')).toBeNull();

  // The mark has no press handler of its own; the event climbs to the card around it, which calls
  // `onPress`.
  fireEvent.press(screen.getByTestId('7-method-select-box-radio-button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
