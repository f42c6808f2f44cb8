import type { ComponentType } from 'react';

import { DebugErrorTrigger } from './DebugErrorTrigger';
import { ErrorBoundary, type ErrorBoundaryProps } from './ErrorBoundary';
import { ErrorBoundaryLevel } from './ErrorBoundaryLevel';

interface Options extends Omit<ErrorBoundaryProps, 'children' | 'fallback' | 'resetKey'> {
  fallbackComponent?: ErrorBoundaryProps['fallback'];
  /** Labels the button with which testers make the screen fail. */
  debugErrorTriggerText?: string;
}

/** A screen that fails alone. */
export const withErrorBoundary = <Props extends object>(
  Wrapped: ComponentType<Props>,
  { fallbackComponent, debugErrorTriggerText, ...boundary }: Options = {},
) => {
  const displayName = Wrapped.displayName || Wrapped.name || 'Component';
  const Bounded = ({ resetKey, ...props }: Props & { resetKey?: unknown }) => (
    <ErrorBoundary
      name={displayName}
      level={ErrorBoundaryLevel.Screen}
      {...boundary}
      fallback={fallbackComponent}
      resetKey={resetKey}
    >
      <Wrapped {...(props as unknown as Props)} />
      <DebugErrorTrigger text={debugErrorTriggerText} />
    </ErrorBoundary>
  );
  Bounded.displayName = `withErrorBoundary(${displayName})`;
  return Bounded;
};
