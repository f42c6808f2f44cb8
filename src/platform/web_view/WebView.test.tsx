/*
 * Checks what `WebView` hands to the system's web view, found by its `testID`: whether a step
 * counts as the user's, and what covers a failure. No page loads; the tests fire its events by
 * hand. They need a platform other than Android, where the first render would show the emptying of
 * storage instead of the page.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from 'react-native';

import { WebView } from './WebView';

const MOVED = { nativeEvent: { url: 'https://new.charge.demo/', loading: true } };

test.each([
  ['a press before there is a page', ['touchStart', 'loadEnd'], false],
  ['a press on the page', ['loadEnd', 'touchStart'], true],
])('%s leads the user on: %#', (_, events, isByUser) => {
  const tell = jest.fn();
  const page = { source: { address: 'https://apps.charge.demo/' }, loadingView: <></>, testID: 'page' };
  const view = render(<WebView {...page} onNavigation={tell} />);
  // The order decides: a touch before the first `loadEnd` isn't kept, so the later step has
  // `isByUser` false.
  events.forEach((event) => fireEvent(view.getByTestId('page'), event));
  fireEvent(view.getByTestId('page'), 'navigationStateChange', MOVED.nativeEvent);
  expect(tell).toHaveBeenCalledWith(expect.objectContaining({ isByUser }));
});

test.each([
  ['the library’s words for a failure don’t show where the screen has its own', () => {}, 'waiting'],
  ['they do where nobody else tells it', undefined, undefined],
])('%s', (_, onLoadError, text) => {
  const page = { source: { address: 'https://id.charge.demo/' }, loadingView: <Text>waiting</Text>, testID: 'page' };
  render(<WebView {...page} onLoadError={onLoadError} />);
  const { renderError } = screen.getByTestId('page').props as { renderError?: () => ReactElement };
  // Without `onLoadError` no `renderError` is passed, and the whole expression is undefined, as
  // the second row expects.
  expect(renderError && render(renderError()).getByText('waiting').props.children).toBe(text);
});
