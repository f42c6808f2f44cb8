/*
 * Drives the accordion by presses and by `isSelected`, and after each step asks `isOpen` for the
 * settled state.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Accordion } from './Accordion';

// Puts the screen in view at all times without a navigator, so a chosen panel opens on the first
// render.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const answer = (isSelected?: boolean) => (
  <Accordion title="How?" isSelected={isSelected}>
    <Text>So.</Text>
  </Accordion>
);
/**
 * The timers run out first, since the content goes only when the closing movement has ended.
 * `getByRole` throws if the header's `expanded` disagrees with the content, so each call checks
 * both.
 */
const isOpen = () => {
  act(() => jest.runAllTimers());
  const isContentShown = screen.queryByText('So.') !== null;
  screen.getByRole('button', { name: 'How?', expanded: isContentShown });
  return isContentShown;
};

test('a press opens and closes it', () => {
  render(answer());
  expect(isOpen()).toBe(false);
  fireEvent.press(screen.getByText('How?'));
  expect(isOpen()).toBe(true);
  fireEvent.press(screen.getByText('How?'));
  expect(isOpen()).toBe(false);
});

test('chosen, it opens with the screen; when another is chosen it closes', () => {
  render(answer(true));
  expect(isOpen()).toBe(true);
  screen.rerender(answer(false));
  expect(isOpen()).toBe(false);
});
