/*
 * Renders the whole slider and checks what an accessibility step reports and what the label shows.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Slider } from './Slider';

// From 20 the step asks for 21, which is cut back to 20, so nothing is reported; a list is
// answered with a whole list.
it.each([
  { value: 10, disabled: false, expected: [[11]] },
  { value: [5, 15], disabled: false, expected: [[[6, 15]]] },
  { value: 20, disabled: false, expected: [] },
  { value: 10, disabled: true, expected: [] },
])('reports a step up from $value (disabled: $disabled)', ({ value, disabled, expected }) => {
  const onValueChange = jest.fn();
  render(<Slider minimumValue={1} maximumValue={20} {...{ value, disabled, onValueChange }} />);
  // Takes the first thumb for a list as well: 5 of [5, 15].
  const thumb = screen.getByRole('slider', { value: { now: [value].flat()[0] } });
  fireEvent(thumb, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(onValueChange.mock.calls).toEqual(expected);
});

it('names each thumb by its value until it is given a label', () => {
  const { rerender } = render(<Slider minimumValue={1} maximumValue={20} value={[5, 15]} />);
  expect(screen.getByText('5')).toBeOnTheScreen();
  expect(screen.getByText('15')).toBeOnTheScreen();

  // Without `slot2` the upper row isn't drawn, so `slot3` must not appear either.
  rerender(<Slider minimumValue={1} maximumValue={20} value={5} labelContent={{ slot1: 'below', slot3: 'beside' }} />);
  expect(screen.queryByText('5')).toBeNull();
  expect(screen.queryByText('beside')).toBeNull();
});
