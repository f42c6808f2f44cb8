import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { TopBar } from './TopBar';

it('shows the title in place of the main element', () => {
  render(<TopBar title="Settings" mainElement={<Text>search</Text>} leftElement={<Text>back</Text>} />);
  expect(screen.getByRole('heading', { name: 'Settings' })).toBeOnTheScreen();
  expect(screen.getByText('back')).toBeOnTheScreen();
  expect(screen.queryByText('search')).toBeNull();
});

it('refuses to fill a bar with a title', () => {
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<TopBar title="Settings" filled />)).toThrow(
    'TopBar with title does not support "filled" styles.',
  );
});
