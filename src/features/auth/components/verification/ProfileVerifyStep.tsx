import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { SCREEN_COLUMN, Typography, useTheme } from '@/design_system';
import { useKeyboardListener } from '@/shared/keyboard_avoiding/useKeyboardListener';
import { defaultLayoutPaddings } from '@/shared/screen_container/defaultLayoutPaddings';

interface Props {
  icon: ReactNode;
  description: string;
  children: ReactNode;
}

/** One page of the verification: a picture, what it is about, and what to do. */
export const ProfileVerifyStep = ({ icon, description, children }: Props) => {
  const { theme } = useTheme();
  const { animatedViewStyle } = useKeyboardListener({ paddingHeight: 170, animationDuration: 350 });
  return (
    <Animated.View style={[{ flex: 1 }, animatedViewStyle]}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[SCREEN_COLUMN, defaultLayoutPaddings(theme), { gap: theme.spacingS }]}
      >
        <View style={{ alignItems: 'center', marginTop: theme.spacingM }}>{icon}</View>
        <Typography textAlign="center">{description}</Typography>
        {children}
      </ScrollView>
    </Animated.View>
  );
};
