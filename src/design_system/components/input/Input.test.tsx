import { fireEvent, render, screen } from '@testing-library/react-native';

import { Input } from './Input';

it('hides a secret until the eye is pressed', () => {
  render(<Input label="Password" secureTextEntry />);
  const field = screen.getByLabelText('Password');
  expect(field).toHaveProp('secureTextEntry', true);

  fireEvent.press(screen.getByRole('button'));
  expect(field).toHaveProp('secureTextEntry', false);
});

it('shows the message of an error only while there is one', () => {
  const { rerender } = render(<Input errorMessage="Too short" />);
  expect(screen.queryByText('Too short')).toBeNull();

  rerender(<Input errorMessage="Too short" error />);
  expect(screen.getByText('Too short')).toBeOnTheScreen();
});

it.each([
  ['an e-mail address', { keyboardType: 'email-address' }, 'none'],
  ['a secret', { secureTextEntry: true }, 'none'],
  ['a secret, when told to', { secureTextEntry: true, autoCapitalize: 'words' }, 'words'],
  ['other texts', {}, undefined],
] as const)('capitalises %s like this', (_, props, expected) => {
  render(<Input label="Text" {...props} />);
  expect(screen.getByLabelText('Text').props.autoCapitalize).toBe(expected);
});

it.each([
  ['email-address', 'anna@charge.demo ', 'anna@charge.demo'],
  [undefined, 'anna@charge.demo ', 'anna@charge.demo '],
  ['email-address', '\u2068anna@charge.demo\u2069', 'anna@charge.demo'],
  ['number-pad', '٤٧١١', '4711'],
  ['number-pad', '\u200E4711', '4711'],
  ['numeric', '۰٫۳۲', '0.32'],
  ['numbers-and-punctuation', '１０４３５', '10435'],
  [undefined, 'شقة ١٢', 'شقة ١٢'],
] as const)('takes over from the keyboard %s: "%s" as "%s"', (keyboardType, typed, expected) => {
  const take = jest.fn();
  render(<Input label="Text" keyboardType={keyboardType} onChangeText={take} />);
  fireEvent.changeText(screen.getByLabelText('Text'), typed);
  expect(take).toHaveBeenCalledWith(expected);
});
