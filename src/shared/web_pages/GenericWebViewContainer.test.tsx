/*
 * Feeds navigation events to the container and reads the title last set on a mocked navigation
 * object. All moves share one rendered page, so each expectation depends on the moves before it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';

import { renderInApp } from '../../../test/renderInApp';
import { GenericWebViewContainer } from './GenericWebViewContainer';

/**
 * Jest lifts `jest.mock` above the imports, and its factory may use an outer variable only if the
 * name begins with `mock`.
 */
const mockNavigation = { setOptions: jest.fn(), addListener: () => () => {} };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useIsFocused: () => true,
}));

// Requests that nobody answers would be tried again and again.
jest.useFakeTimers();

test('a page that leads on is named by the host that it has reached, and by none on the way', () => {
  renderInApp(<GenericWebViewContainer source="https://charge.demo/a" />);
  const move = (url: string, loading: boolean) => {
    fireEvent(screen.UNSAFE_getByType(WebView), 'navigationStateChange', { url, loading });
    return mockNavigation.setOptions.mock.lastCall?.[0].title;
  };
  expect(move('https://charge.demo/b', true)).toBe('charge.demo');
  expect(move('https://evil.example/', true)).toBe('…');
  expect(move('https://evil.example/', false)).toBe('evil.example');
  // By now evil.example is the loaded host, so even the first host goes unnamed until its page has
  // loaded.
  expect(move('https://charge.demo/', true)).toBe('…');
  expect(move('about:blank', false)).toBe('…');
});
