import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { Alert, useTheme } from '@/design_system';

import { defaultLayoutPaddings } from './defaultLayoutPaddings';

export type ErrorAlert = Pick<ComponentProps<typeof Alert>, 'type' | 'title' | 'message'>;

/** Warnings over the top of a screen; the user can close each. */
export const ErrorAlertContainer = ({ alerts }: { alerts: readonly ErrorAlert[] }) => {
  const { theme } = useTheme();
  if (alerts.length === 0) return null;
  return (
    <View
      pointerEvents="box-none"
      style={[
        { position: 'absolute', top: 0, start: 0, end: 0, zIndex: 1, gap: theme.spacingXS },
        defaultLayoutPaddings(theme),
      ]}
    >
      {alerts.map(({ type = 'warning', title, message }, index) => (
        <Alert key={`${index + 1}-${title}`} {...{ type, title, message }} dismissable />
      ))}
    </View>
  );
};
