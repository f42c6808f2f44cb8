/*
 * Passes the boundaries' events and caught errors to the crash reporter.
 */
import type { ErrorInfo } from 'react';

import { crashReporter } from '@/platform/crash_reports/crashReporter';

import type { ErrorBoundaryLevel } from './ErrorBoundaryLevel';

export const addErrorBoundaryBreadcrumb = (
  name: string,
  event: 'mounted' | 'caught' | 'reset',
  details?: Record<string, unknown>,
): void => crashReporter.leaveBreadcrumb(`Error boundary ${event}: ${name}`, details);

/**
 * The name goes in as given, undefined included; 'Unknown' appears only in the breadcrumbs.
 */
export const reportErrorToBugsnag = (
  error: Error,
  { componentStack }: ErrorInfo,
  name?: string,
  level?: ErrorBoundaryLevel,
): void => crashReporter.report(error, { ErrorBoundary: { name, level, componentStack } });
