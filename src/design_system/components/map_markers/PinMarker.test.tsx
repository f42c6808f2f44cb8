import { render, screen } from '@testing-library/react-native';

import { ClusterMarker } from './ClusterMarker';
import { PinMarker } from './PinMarker';
import { ProgressBar } from './ProgressBar';
import { ProgressCircle } from './ProgressCircle';

test.each([
  [undefined, null, 0, 0],
  ['circle', null, 0, 0],
  ['bar', '', 1, 0],
  ['circle', '1,1,0', 0, 1],
] as const)('a pin of type %s with availability %j', (progressType, availability, bars, rings) => {
  render(<PinMarker progressType={progressType} availability={availability} />);
  expect(screen.UNSAFE_queryAllByType(ProgressBar)).toHaveLength(bars);
  expect(screen.UNSAFE_queryAllByType(ProgressCircle)).toHaveLength(rings);
});

test('a pin is drawn again only for what it shows', () => {
  render(<PinMarker acDc="AC" testID="first" onImageLoaded={() => {}} />);
  screen.rerender(<PinMarker acDc="AC" testID="second" onImageLoaded={() => {}} />);
  expect(screen.getByTestId('first')).toBeOnTheScreen();
  screen.rerender(<PinMarker acDc="DC" testID="second" />);
  expect(screen.getByTestId('second')).toHaveTextContent('DC');
});

test.each([
  [0, '0'],
  [99, '99'],
  [100, '99+'],
])('a cluster of %i shows %s', (wrappedPins, count) => {
  render(<ClusterMarker wrappedPins={wrappedPins} />);
  expect(screen.getByText(count)).toBeOnTheScreen();
});
