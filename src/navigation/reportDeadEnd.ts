import type { NavigationAction } from '@react-navigation/native';

import { crashReporter } from '@/platform/crash_reports/crashReporter';

/** Reports a button that opens a screen which no stack around it holds: it does nothing, and nobody would know. */
export const reportDeadEnd = ({ payload }: NavigationAction): void => {
  // This isn't a `navigate`, but a second press on a way back.
  if (!payload || !('name' in payload)) return;
  const error = new Error(`No way leads from here to ${String(payload.name)}.`);
  console.error(error);
  crashReporter.report(error);
};
