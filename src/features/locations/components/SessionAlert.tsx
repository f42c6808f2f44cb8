import type { ComponentProps } from 'react';

import { Alert, useTheme } from '@/design_system';

interface Props {
  message: string;
  type?: ComponentProps<typeof Alert>['type'];
  testID?: string;
}

/** One line of notice on the charging screens. */
export const SessionAlert = ({ message, type = 'warning', testID }: Props) => {
  const { theme } = useTheme();
  return <Alert type={type} title={message} testID={testID} style={{ marginBottom: theme.spacingS }} />;
};
