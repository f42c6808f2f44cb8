import type { ReactNode } from 'react';
import { View } from 'react-native';

import { DialogText, DialogTitle, useTheme } from '@/design_system';

const LEAST_TEXT_HEIGHT = 150;

interface Props {
  headerText: string;
  message: string;
  /** The buttons. */
  children?: ReactNode;
}

/** Tells what is still to be settled, with the buttons to do so below. */
export const OpenMatter = ({ headerText, message, children }: Props) => {
  const { theme } = useTheme();
  return (
    <View style={{ gap: theme.spacingS }}>
      <View style={{ minHeight: LEAST_TEXT_HEIGHT, justifyContent: 'center', gap: theme.spacingS }}>
        <DialogTitle type="h1" bold>
          {headerText}
        </DialogTitle>
        <DialogText>{message}</DialogText>
      </View>
      {children}
    </View>
  );
};
