import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { DesignSystemNavigationComponent } from './DesignSystemNavigationComponent';

const filter = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Filter by name'), text);
const listed = () => screen.getAllByRole('button', { name: /^View / }).length;

test('the filter keeps the pages whose names begin with it, and stays over a visit', () => {
  render(
    <NavigationContainer>
      <DesignSystemNavigationComponent />
    </NavigationContainer>,
  );
  expect(listed()).toBe(36);
  expect(screen.getByText('Introduction to Design System')).toBeTruthy();

  filter('T');
  expect(listed()).toBe(7);
  filter('t');
  expect(screen.queryByRole('button', { name: /^View / })).toBeNull();

  filter('Tab');
  fireEvent.press(screen.getByRole('button', { name: 'View Table' }));
  expect(screen.getByText('A classic table component.')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(listed()).toBe(2);
});
