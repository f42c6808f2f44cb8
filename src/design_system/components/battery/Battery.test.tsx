import { act, render, screen } from '@testing-library/react-native';

import { DEFAULT_THEME } from '../../theme/defaultTheme';
import { Battery } from './Battery';
import { BatterySlot } from './BatterySlot';

/** The slots from left to right: "#" is lit, "." is dark. */
const slots = () =>
  screen
    .UNSAFE_getAllByType(BatterySlot)
    .map((slot) =>
      JSON.stringify(slot.findByType('View' as never).props.style).includes(DEFAULT_THEME.colorSuccess) ? '#' : '.',
    )
    .join('');
const after = (milliseconds: number) => {
  act(() => jest.advanceTimersByTime(milliseconds));
  return slots();
};

beforeEach(() => jest.useFakeTimers());

it.each([
  [19, '.....', '#....'],
  [59, '##...', '###..'],
  ['80', '####.', '#####'],
  [120, '#####', '#####'],
])('blinks in the slot that %s %% is filling', (percentage, dark, lit) => {
  render(<Battery chargePercentage={percentage} />);
  expect(screen.getByText(`${percentage}%`)).toBeOnTheScreen();
  expect([slots(), after(600), after(600)]).toEqual([dark, lit, dark]);
});

it.each([undefined, null, ''])('fills over and over while the charge is %j', (unknown) => {
  render(<Battery chargePercentage={unknown} />);
  expect(screen.queryByText(/%/)).toBeNull();
  expect([slots(), after(600), after(2400), after(600)]).toEqual(['.....', '#....', '#####', '.....']);
});
