import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text as MockText } from 'react-native';

import type { TimeInputProps } from '@/platform/time_input/types';

import { TimePicker } from './TimePicker';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('../operator_formats/useLocalizationSettings', () => ({ useLocalizationSettings: () => ({ data: {} }) }));
jest.mock('@/platform/time_input/TimeInput', () => ({
  TimeInput: ({ onClose }: TimeInputProps) => <MockText onPress={onClose}>The device’s input</MockText>,
}));

const halfPastFive = new Date(2026, 4, 1, 17, 30);
const isOpen = () => screen.queryByText('The device’s input') !== null;

test('opens the device’s own input, and closes it when that has finished', () => {
  render(<TimePicker dateTime={halfPastFive} onChange={jest.fn()} />);
  expect(isOpen()).toBe(false);
  fireEvent.press(screen.getByText('Charge by time: 05:30 PM'));
  expect(isOpen()).toBe(true);
  fireEvent.press(screen.getByText('The device’s input'));
  expect(isOpen()).toBe(false);
});

test('disabled, it stays closed', () => {
  render(<TimePicker dateTime={halfPastFive} onChange={jest.fn()} customTitle={(time) => time} disabled />);
  fireEvent.press(screen.getByText('05:30 PM'));
  expect(isOpen()).toBe(false);
});
