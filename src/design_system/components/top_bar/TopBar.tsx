import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { Typography } from '../typography/Typography';

interface Props extends Omit<ViewProps, 'children'> {
  /** Takes the place of `mainElement`. */
  title?: string;
  leftElement?: ReactNode;
  mainElement?: ReactNode;
  rightElement?: ReactNode;
  /** For bars without a title. */
  filled?: boolean;
  headerTestID?: string;
}

export const TopBar = ({
  title,
  leftElement,
  mainElement,
  rightElement,
  filled = false,
  headerTestID,
  style,
  ...view
}: Props) => {
  const { theme } = useTheme();
  if (filled && title) throw new Error('TopBar with title does not support "filled" styles.');

  return (
    <View
      {...view}
      style={[
        {
          width: '100%',
          minHeight: 64,
          flexDirection: 'row',
          alignItems: 'center',
          paddingHorizontal: 16,
          paddingVertical: 8,
          backgroundColor: filled ? theme.color1 : undefined,
        },
        style,
      ]}
    >
      {leftElement && <View style={{ marginEnd: theme.spacingS }}>{leftElement}</View>}
      <View style={{ flex: 1 }}>
        {title ? (
          <Typography type="h1" heading={1} testID={headerTestID}>
            {title}
          </Typography>
        ) : (
          mainElement
        )}
      </View>
      {rightElement && <View style={{ marginStart: theme.spacingS }}>{rightElement}</View>}
    </View>
  );
};
