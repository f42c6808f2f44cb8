import { fireEvent, screen } from '@testing-library/react-native';

import { renderInApp } from '../../../test/renderInApp';
import { SingleSignOnPage } from './SingleSignOnPage';

test('sign-in pages that can’t be loaded can be tried again; where they end, nothing need be', () => {
  const onCode = jest.fn();
  renderInApp(
    <SingleSignOnPage loginUrl="https://id.example/login" returnUrl="app://done" onCode={onCode} testID="pages" />,
  );
  const fail = (url: string) => fireEvent(screen.getByTestId('pages'), 'error', { nativeEvent: { url } });
  fail('https://id.example/login');
  expect(screen.queryByTestId('pages')).toBeNull();
  fireEvent.press(screen.getByRole('button'));

  const url = 'app://done?code=7';
  fireEvent(screen.getByTestId('pages'), 'navigationStateChange', { nativeEvent: { url }, url });
  fail(url);
  expect(onCode).toHaveBeenCalledWith('7');
  expect(screen.getByTestId('pages')).toBeOnTheScreen();
});
