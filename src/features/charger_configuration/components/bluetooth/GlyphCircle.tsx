import type { ComponentProps } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { Icon, useTheme } from '@/design_system';

/** Wider windows are tablets and desktops, where it grows no further. */
const WIDEST_PHONE = 420;

/** `share` is its part of the window's width. */
export const GlyphCircle = ({ icon, share }: { icon: ComponentProps<typeof Icon>['icon']; share: number }) => {
  const { theme } = useTheme();
  const size = share * Math.min(useWindowDimensions().width, WIDEST_PHONE);
  return (
    <View
      style={{
        width: size,
        height: size,
        alignSelf: 'center',
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: size / 2,
        borderWidth: 5,
        borderColor: theme.colorInfo,
        backgroundColor: theme.colorInfo30,
      }}
    >
      <Icon icon={icon} size="XXL" />
    </View>
  );
};
