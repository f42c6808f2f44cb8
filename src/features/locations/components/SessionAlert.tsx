import type { ComponentProps } from 'react';

import { Alert, useTheme } from '@/design_system';
import { useAnnouncement } from '@/shared/forms/useAnnouncement';

interface Props {
  message: string;
  type?: ComponentProps<typeof Alert>['type'];
  testID?: string;
}

/** One line of notice on the charging screens. A phone's screen reader says at once what has failed. */
export const SessionAlert = ({ message, type = 'warning', testID }: Props) => {
  const { theme } = useTheme();
  useAnnouncement(type === 'danger' ? message : undefined);
  return <Alert type={type} title={message} testID={testID} style={{ marginBottom: theme.spacingS }} />;
};
