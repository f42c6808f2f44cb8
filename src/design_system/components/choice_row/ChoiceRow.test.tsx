/*
 * Puts the checkbox, the switch and the radio button through the same two tests, as all three
 * should treat presses, state and errors alike.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Checkbox } from '../checkbox/Checkbox';
import { RadioButton } from '../radio_button/RadioButton';
import { Toggle } from '../toggle/Toggle';

// `reported` holds the arguments of the one expected call: the wanted value, or nothing for the
// radio button.
describe.each([
  { role: 'checkbox', Control: Checkbox, reported: [true] },
  { role: 'switch', Control: Toggle, reported: [true] },
  { role: 'radio', Control: RadioButton, reported: [] },
] as const)('a $role', ({ role, Control, reported }) => {
  it('reports a press and leaves it to the screen to change it', () => {
    const onPress = jest.fn();
    render(<Control label="Terms" errorMessage="Required" onPress={onPress} />);
    fireEvent.press(screen.getByText('Terms'));

    // Comparing the whole list also proves that there was just one call.
    expect(onPress.mock.calls).toEqual([reported]);
    // No new `checked` was passed, so the press alone must not change the state.
    expect(screen.getByRole(role, { name: 'Terms', checked: false })).toBeOnTheScreen();
    expect(screen.getByText('Required')).toBeOnTheScreen();
  });

  it('takes no press and shows no error while it is disabled', () => {
    const onPress = jest.fn();
    render(<Control label="Terms" disabled checked errorMessage="Required" onPress={onPress} />);
    fireEvent.press(screen.getByRole(role, { name: 'Terms', checked: true, disabled: true }));

    expect(onPress).not.toHaveBeenCalled();
    // The message was passed, so only `disabled` can keep it away.
    expect(screen.queryByText('Required')).toBeNull();
  });
});
