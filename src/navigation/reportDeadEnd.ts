import type { NavigationAction } from '@react-navigation/native';

import { crashReporter } from '@/platform/crash_reports/crashReporter';

/** A button that asks for a screen which no stack around it holds would do nothing, and nobody would know. */
export const reportDeadEnd = ({ payload }: NavigationAction): void => {
  // A way back that was asked for twice names no screen.
  if (!payload || !('name' in payload)) return;
  const error = new Error(`No way leads from here to ${String(payload.name)}.`);
  console.error(error);
  crashReporter.report(error);
};
