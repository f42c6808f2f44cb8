import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { legibleOn } from '../../theme/legibleOn';
import { useTheme } from '../../theme/useTheme';
import { Icon } from '../icon/Icon';
import { NOTICE_LOOKS } from '../notice/noticeLooks';
import { useTakesPresses } from '../pressable/useTakesPresses';
import { Typography } from '../typography/Typography';
import type { ToastType } from './ToastRequest';

interface Props extends Omit<PressableProps, 'children' | 'style'> {
  /** While no toast is shown, the last one waits above the screen's edge. */
  isVisible: boolean;
  type: ToastType;
  text: string;
  style?: StyleProp<ViewStyle>;
}

export const ToastAlert = ({ isVisible, type, text, onPress, style, ...pressable }: Props) => {
  const { theme } = useTheme();
  const takesPresses = useTakesPresses(isVisible);
  const { glyph, color } = NOTICE_LOOKS[type === 'error' ? 'danger' : type];
  return (
    <Pressable
      accessibilityRole="alert"
      aria-hidden={!isVisible}
      tabIndex={isVisible ? 0 : -1}
      {...pressable}
      onPress={onPress}
      style={({ pressed }) => [
        {
          flexDirection: 'row',
          alignItems: 'flex-start',
          width: 350,
          maxWidth: '90%',
          padding: 6,
          backgroundColor: theme.colorTextNormal,
          borderWidth: 2,
          borderColor: theme[color],
          borderRadius: theme.roundnessBorderRadius,
          opacity: pressed && onPress ? 0.8 : 1,
          // The toast slides over the header, and a press there is meant for the header's buttons.
          pointerEvents: takesPresses ? 'auto' : 'none',
        },
        theme.shadows.shadowSecondary,
        style,
      ]}
    >
      <Icon icon={glyph} size="L" iconColor={legibleOn(theme.colorTextNormal, theme[color])} />
      <Typography type="h2" style={{ color: theme.colorBase, flexShrink: 1, alignSelf: 'center' }}>
        {text}
      </Typography>
    </Pressable>
  );
};
