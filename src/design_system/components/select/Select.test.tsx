/*
 * Drives Select as a user would, through roles, names and texts. The options exist only while the
 * list is open, so counting the radios tells whether it is open.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Dimensions } from 'react-native';

import { Select, type SelectProps } from './Select';

const COUNTRIES = [
  { label: 'Germany', value: 'DE', additionalSearchText: 'Deutschland' },
  { label: 'Greece', value: 'GR' },
  { label: 'Norway', value: 'NO' },
];

/**
 * Holds the value as a parent screen would, since Select keeps none itself. The props come last,
 * so a test can override any default.
 */
const Field = (props: Partial<SelectProps<string>>) => {
  const [value, setValue] = useState<string>();
  return <Select label="Country" placeholder="Choose" items={COUNTRIES} value={value} setValue={setValue} {...props} />;
};

const open = () => fireEvent.press(screen.getByRole('combobox', { name: 'Country' }));

it('shows what was chosen and marks it in the list', () => {
  render(<Field />);
  expect(screen.getByText('Choose')).toBeOnTheScreen();

  open();
  fireEvent.press(screen.getByRole('radio', { name: 'Greece' }));
  expect(screen.queryByRole('radio')).toBeNull();
  expect(screen.getByText('Greece')).toBeOnTheScreen();

  open();
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Greece');
});

it('starts every search anew', () => {
  render(<Field searchable searchPlaceholder="Search" />);
  open();
  // Only the additional text "Deutschland" contains this; no label does.
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'deutsch');
  expect(screen.getAllByRole('radio')).toHaveLength(1);

  fireEvent.press(screen.getByRole('radio', { name: 'Germany' }));
  open();
  expect(screen.getAllByRole('radio')).toHaveLength(3);
});

it('closes when the phone is turned, but not for the keyboard', () => {
  render(<Field searchable />);
  open();
  const window = Dimensions.get('window');
  const resize = (change: object) => act(() => Dimensions.set({ window: { ...window, ...change } }));
  // Stands for the keyboard: the width stays the same, so the listener leaves the list open.
  resize({ height: window.height / 2 });
  expect(screen.getAllByRole('radio')).toHaveLength(3);
  // Taking the old height as the width imitates a turned phone.
  resize({ width: window.height });
  expect(screen.queryByRole('radio')).toBeNull();
  // Dimensions are shared by the whole test file, so the original window is put back for the tests
  // that follow.
  resize({});
});

it('stays closed while it is disabled', () => {
  render(<Field disabled />);
  open();
  expect(screen.queryByRole('radio')).toBeNull();
});
