import { fireEvent, render } from '@testing-library/react-native';

import { WebView } from './WebView';

const MOVED = { nativeEvent: { url: 'https://new.charge.demo/', loading: true } };

test.each([
  ['a press before there is a page', ['touchStart', 'loadEnd'], false],
  ['a press on the page', ['loadEnd', 'touchStart'], true],
])('%s leads the user on: %#', (_, events, isByUser) => {
  const tell = jest.fn();
  const page = { source: { address: 'https://apps.charge.demo/' }, loadingView: <></>, testID: 'page' };
  const view = render(<WebView {...page} onNavigation={tell} />);
  events.forEach((event) => fireEvent(view.getByTestId('page'), event));
  fireEvent(view.getByTestId('page'), 'navigationStateChange', MOVED.nativeEvent);
  expect(tell).toHaveBeenCalledWith(expect.objectContaining({ isByUser }));
});
