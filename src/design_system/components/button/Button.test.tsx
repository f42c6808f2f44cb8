import { fireEvent, render, screen } from '@testing-library/react-native';

import { Button, type ButtonProps } from './Button';

const onPress = jest.fn();
const button = (props: ButtonProps) => (
  <Button onPress={onPress} {...props}>
    Start
  </Button>
);

beforeEach(() => onPress.mockClear());

test.each<[ButtonProps, presses: number]>([
  [{}, 1],
  [{ disabled: true }, 0],
  [{ isLoading: true }, 0],
])('with %j a press counts %i times', (props, presses) => {
  render(button(props));
  fireEvent.press(screen.getByRole('button', { name: 'Start' }));
  expect(onPress).toHaveBeenCalledTimes(presses);
});

test('a button keeps its width while it shows a spinner', () => {
  render(button({ isLoading: false }));
  fireEvent(screen.getByRole('button'), 'layout', { nativeEvent: { layout: { width: 240 } } });
  screen.rerender(button({ isLoading: true }));
  expect(screen.getByRole('button')).toHaveStyle({ minWidth: 240 });
});
