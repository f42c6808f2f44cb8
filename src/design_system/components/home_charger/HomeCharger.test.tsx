import { fireEvent, render, screen } from '@testing-library/react-native';

import { HomeCharger } from './HomeCharger';

test('a press confirms, but not while it is under way', () => {
  const onPress = jest.fn();
  const charger = { type: 'success', image: 1, infoText: 'Tap to confirm', onPress } as const;
  render(<HomeCharger {...charger} />);
  fireEvent.press(screen.getByRole('button', { name: 'Tap to confirm' }));
  expect(onPress).toHaveBeenCalledTimes(1);

  screen.rerender(<HomeCharger {...charger} onPressLoading />);
  expect(screen.queryByText('Tap to confirm')).toBeNull();
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
