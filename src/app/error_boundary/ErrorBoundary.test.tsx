/*
 * Breaks a small component on purpose and checks what the boundary draws, what it reports and what
 * brings the children back: a new key or a press on the fallback's button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ErrorInfo } from 'react';
import { Text } from 'react-native';

import { crashReporter } from '@/platform/crash_reports/crashReporter';

import { ErrorBoundary } from './ErrorBoundary';
import { withErrorBoundary } from './withErrorBoundary';

jest.mock('@/platform/crash_reports/crashReporter', () => ({
  crashReporter: { report: jest.fn(), leaveBreadcrumb: jest.fn() },
}));

const Row = ({ isBroken }: { isBroken: boolean }) => {
  if (isBroken) throw new Error('no such charger');
  return <Text>Row</Text>;
};

// Calls are counted per test, so the mocks are cleared first. React logs caught errors to the
// console, which is silenced here.
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
});

test('a broken part is replaced and reported once; its neighbours stay', () => {
  const onError = jest.fn<void, [Error, ErrorInfo]>();
  const page = (isBroken: boolean, resetKey?: number) => (
    <>
      <Text>Neighbour</Text>
      <ErrorBoundary name="Rows" level="Component" onError={onError} resetKey={resetKey}>
        <Row isBroken={isBroken} />
      </ErrorBoundary>
    </>
  );
  const { rerender } = render(page(true));
  screen.getByText('Neighbour');
  screen.getByText('Something went wrong');
  expect(screen.queryByText('Go Back')).toBeNull();
  expect(onError).toHaveBeenCalledTimes(1);
  expect(crashReporter.report).toHaveBeenCalledTimes(1);

  // A child that would now draw isn't enough: the fallback stays until the key goes from undefined
  // to 1.
  rerender(page(false));
  screen.getByText('Something went wrong');
  rerender(page(false, 1));
  screen.getByText('Row');
});

test('a wrapped screen offers the way back and starts afresh with a new key', () => {
  const Screen = withErrorBoundary(Row);
  expect(Screen.displayName).toBe('withErrorBoundary(Row)');
  const { rerender } = render(<Screen isBroken resetKey={1} />);
  // The button shows that the wrapper's level isn't Component, where the fallback leaves it out.
  screen.getByText('Go Back');
  rerender(<Screen isBroken={false} resetKey={2} />);
  screen.getByText('Row');
});

test('above all screens the way back is a new beginning', () => {
  const tree = (isBroken: boolean) => (
    <ErrorBoundary level="Navigation">
      <Row isBroken={isBroken} />
    </ErrorBoundary>
  );
  const { rerender } = render(tree(true));
  screen.getByText('Unable to load this section');
  rerender(tree(false));
  // No navigation surrounds the tree, so the press falls through to the boundary's reset, and the
  // mended Row is drawn.
  fireEvent.press(screen.getByText('Go Back'));
  screen.getByText('Row');
});
