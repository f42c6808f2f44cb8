/*
 * Catches errors thrown while its children draw, shows a fallback in their place and reports the
 * error. React first puts the error into the state, which brings up the fallback, and then calls
 * componentDidCatch for the reporting. The children return through a new resetKey or through the
 * reset handed to the fallback.
 */
import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';

import { asError } from '@/platform/crash_reports/asError';

import { addErrorBoundaryBreadcrumb, reportErrorToBugsnag } from './crashReports';
import type { ErrorBoundaryLevel } from './ErrorBoundaryLevel';
import { ErrorFallback } from './ErrorFallback';
import type { ErrorFallbackProps } from './ErrorFallbackProps';

export interface ErrorBoundaryProps {
  children?: ReactNode;
  /** How reports call this part of the app. */
  name?: string;
  level?: ErrorBoundaryLevel;
  fallback?: ComponentType<ErrorFallbackProps>;
  onError?: (error: Error, errorInfo: ErrorInfo) => void;
  onReset?: () => void;
  /** A new value draws the children afresh. */
  resetKey?: unknown;
}

interface State {
  hasError: boolean;
  error: Error | null;
  errorInfo: ErrorInfo | null;
  resetKey?: unknown;
}

/**
 * Has no resetKey, so a reset by hand keeps the key last seen.
 */
const CLEARED = { hasError: false, error: null, errorInfo: null };

const getDerivedErrorState = (thrown: unknown): Pick<State, 'hasError' | 'error'> => ({
  hasError: true,
  error: asError(thrown),
});

/** Keeps an error in drawing from taking down more than the boundary's children. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, State> {
  static readonly getDerivedStateFromError = getDerivedErrorState;

  /**
   * React calls this before every drawing, also after an error is set. Comparing with the key kept
   * in the state clears the error only on a change: from 1 to 2 clears it, 2 again doesn't, and
   * undefined never does.
   */
  static getDerivedStateFromProps({ resetKey }: ErrorBoundaryProps, state: State): Partial<State> | null {
    return resetKey === undefined || resetKey === state.resetKey ? null : { ...CLEARED, resetKey };
  }

  override state: State = { ...CLEARED, resetKey: this.props.resetKey };

  private get knownName(): string {
    return this.props.name || 'Unknown';
  }

  override componentDidMount(): void {
    addErrorBoundaryBreadcrumb(this.knownName, 'mounted', { level: this.props.level });
  }

  override componentDidCatch(thrown: unknown, errorInfo: ErrorInfo): void {
    const { name, level, onError } = this.props;
    // Reuses the error already in the state, so that the fallback and the report share one object.
    const error = this.state.error ?? getDerivedErrorState(thrown).error;
    if (!error) return;
    // The fallback is first drawn with errorInfo null; this draws it again with the component
    // stack.
    this.setState({ errorInfo });
    onError?.(error, errorInfo);
    addErrorBoundaryBreadcrumb(this.knownName, 'caught', { errorMessage: error.message, level });
    reportErrorToBugsnag(error, errorInfo, name, level);
  }

  readonly resetErrorBoundary = (): void => {
    addErrorBoundaryBreadcrumb(this.knownName, 'reset');
    // Runs before the children are drawn again, so the owner can put right what broke them.
    this.props.onReset?.();
    this.setState(CLEARED);
  };

  override render(): ReactNode {
    const { hasError, error, errorInfo } = this.state;
    const { children, fallback: Fallback = ErrorFallback, name, level } = this.props;
    if (!hasError || !error) return children;
    return (
      <Fallback
        error={error}
        errorInfo={errorInfo}
        onReset={this.resetErrorBoundary}
        boundaryName={name}
        level={level}
      />
    );
  }
}
