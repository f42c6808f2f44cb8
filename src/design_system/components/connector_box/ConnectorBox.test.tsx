/*
 * Tests the tile as a filter: which props it refuses, what a press reports and that an inactive
 * tile takes none.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ConnectorBox } from './ConnectorBox';

// The texts have to occur in the thrown messages word for word.
test.each([
  [{ size: 'S', details: '40kW' }, 'ConnectorBox with size "S" does not support filter checkbox.'],
  [{ size: 'L', details: '40kW' }, 'ConnectorBox of with filter does not support "details" text.'],
] as const)('a filter refuses %j', (props, message) => {
  // React logs errors thrown while rendering; the empty mock keeps them out of the output.
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<ConnectorBox hasFilter {...props} />)).toThrow(message);
});

test('a filter reports the value that a press asks for, unless the connector is inactive', () => {
  const onFilterPress = jest.fn();
  const filter = { size: 'L', title: 'Type 2', hasFilter: true, filterChecked: true, onFilterPress } as const;
  render(<ConnectorBox {...filter} />);
  // A function, so that each use finds the current element, also after the rerender.
  const checkbox = () => screen.getByRole('checkbox', { name: 'Type 2' });
  fireEvent.press(checkbox());
  fireEvent.press(screen.getByText('Type 2'));
  // Both presses report false, as `filterChecked` stays true between them.
  expect(onFilterPress.mock.calls).toEqual([[false], [false]]);
  expect(checkbox()).toBeChecked();

  screen.rerender(<ConnectorBox {...filter} active={false} />);
  fireEvent.press(checkbox());
  // Still the two calls from before.
  expect(onFilterPress).toHaveBeenCalledTimes(2);
});
