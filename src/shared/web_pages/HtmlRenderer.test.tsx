/*
 * Plays the native side of a snippet: it fires the layout event that gives the width, then the
 * messages that the page would post. The order matters, as there is no page to hear from before a
 * positive width.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen, within } from '@testing-library/react-native';

import { renderInApp } from '../../../test/renderInApp';
import { HtmlRenderer } from './HtmlRenderer';

// Requests that nobody answers would be tried again and again.
jest.useFakeTimers();

test('a snippet takes its parent’s width and the height that its page tells', () => {
  renderInApp(
    <NavigationContainer>
      <HtmlRenderer htmlSource="<p>Hello</p>" testID="snippet" />
    </NavigationContainer>,
  );
  const snippet = () => screen.getByTestId('snippet');
  const layOut = (width: number) => fireEvent(snippet(), 'layout', { nativeEvent: { layout: { width, height: 0 } } });
  const hear = (data: string) =>
    fireEvent(within(snippet()).getByTestId('snippet-page'), 'message', { nativeEvent: { data } });

  layOut(0);
  expect(screen.queryByTestId('snippet-page')).toBeNull();
  layOut(320);
  hear('{"type":"resize","height":48}');
  // This text parses to undefined and the next to null. Neither has a type, so the height of 48
  // must stay.
  hear('no JSON');
  hear('null');
  expect(snippet()).toHaveStyle({ height: 48 });
  expect(screen.getByTestId('snippet-page')).toHaveProp('containerStyle', { width: 320, height: 48 });
});
