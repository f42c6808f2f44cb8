import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';

import { Typography, useTheme } from '@/design_system';

interface Props {
  digit: string | undefined;
  hasCursor: boolean;
  onPress: () => void;
}

const BLINKING = {
  animationName: { '0%': { opacity: 1 }, '50%': { opacity: 0 } },
  animationDuration: 1000,
  animationTimingFunction: 'step-end',
  animationIterationCount: 'infinite',
} as const;

/** The place of one digit. */
export const CodeCell = ({ digit, hasCursor, onPress }: Props) => {
  const { theme } = useTheme();
  const text = { fontSize: 22, lineHeight: 27 };
  return (
    <Pressable
      tabIndex={-1}
      onPress={onPress}
      style={{
        width: 30,
        height: 40,
        alignItems: 'center',
        justifyContent: 'center',
        borderBottomWidth: 1,
        borderColor: theme.colorTextNormal,
      }}
    >
      {hasCursor ? (
        <Animated.View style={BLINKING}>
          <Typography maxFontSizeMultiplier={1} style={text}>
            |
          </Typography>
        </Animated.View>
      ) : (
        <Typography maxFontSizeMultiplier={1} style={text}>
          {digit}
        </Typography>
      )}
    </Pressable>
  );
};
