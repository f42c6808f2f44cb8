/*
 * What a boundary hands to its fallback.
 */
import type { ErrorInfo } from 'react';

import type { ErrorBoundaryLevel } from './ErrorBoundaryLevel';

export interface ErrorFallbackProps {
  error: Error;
  /**
   * Null until componentDidCatch has stored it.
   */
  errorInfo: ErrorInfo | null;
  onReset: () => void;
  boundaryName?: string;
  level?: ErrorBoundaryLevel;
}
