import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '../../theme/useTheme';
import { Typography } from '../typography/Typography';

interface Props {
  icon?: () => ReactNode;
  children: string;
  bold?: boolean;
  muted?: boolean;
}

/** An option's icon and label, in the field and in the list. They grow with the system's text size without a limit. */
export const PickerText = ({ icon, children, bold, muted }: Props) => {
  const { theme } = useTheme();
  return (
    <>
      {icon && <View style={{ marginEnd: 10 }}>{icon()}</View>}
      <Typography
        type="controlLarge"
        bold={bold}
        maxFontSizeMultiplier={0}
        numberOfLines={2}
        style={{ flex: 1, color: muted ? theme.colorTextMuted : theme.colorTextNormal }}
      >
        {children}
      </Typography>
    </>
  );
};
