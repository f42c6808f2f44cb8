/*
 * Drives the sign-in pages with the web view's own events. An error before the code has arrived
 * brings the screen with the retry button; after it, errors leave the pages in place until a new
 * attempt begins.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderInApp } from '../../../test/renderInApp';
import { SingleSignOnPage } from './SingleSignOnPage';

test('sign-in pages that can’t be loaded can be tried again; at their return address there needn’t be a page', () => {
  const onCode = jest.fn();
  const pages = { loginUrl: 'https://id.example/login', returnUrl: 'app://done', onCode, testID: 'pages' };
  const { rerender } = renderInApp(<SingleSignOnPage {...pages} />);
  const fail = (url: string) => fireEvent(screen.getByTestId('pages'), 'error', { nativeEvent: { url } });
  fail(pages.loginUrl);
  expect(screen.queryByTestId('pages')).toBeNull();
  fireEvent.press(screen.getByRole('button'));

  const url = 'app://done?code=7';
  fireEvent(screen.getByTestId('pages'), 'navigationStateChange', { nativeEvent: { url }, url });
  // Android reports the address that it couldn't load, an iPhone that of the page that is still there.
  [url, pages.loginUrl].forEach(fail);
  expect(onCode).toHaveBeenCalledWith('7');
  expect(screen.getByTestId('pages')).toBeOnTheScreen();

  // While the message is shown, the attempt is unmounted and forgets that it had a code. The
  // second render mounts a new one, for which the same error counts again.
  rerender(<SingleSignOnPage {...pages}>The card is unknown.</SingleSignOnPage>);
  rerender(<SingleSignOnPage {...pages} />);
  fail(pages.loginUrl);
  expect(screen.queryByTestId('pages')).toBeNull();
});
