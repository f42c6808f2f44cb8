import { useCallback, useEffect, useRef, useState, type ReactElement, type ReactNode } from 'react';
import { Pressable, View, type ViewProps } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useTranslation } from '@/app/localisation/useTranslation';

import { legibleOn } from '../../theme/legibleOn';
import { normalizeSize } from '../../theme/normalizeSize';
import { useTheme } from '../../theme/useTheme';
import { useOwnedTimer } from '../../timers/useOwnedTimer';
import { Icon } from '../icon/Icon';
import { handFocusOn } from '../keyboard/handFocusOn';
import { NOTICE_LOOKS } from '../notice/noticeLooks';
import { SpacingComponent } from '../spacing_component/SpacingComponent';
import { Typography } from '../typography/Typography';

export interface AlertProps extends Omit<ViewProps, 'children'> {
  type?: keyof typeof NOTICE_LOOKS;
  title: string;
  /** A text, or a component that draws nothing but text. */
  message?: string | ReactElement;
  children?: ReactNode;
  dismissable?: boolean;
  autoDismiss?: boolean;
  /** Called when the alert starts to close, by hand or by itself. */
  onClose?: () => void;
  /** Turns the alert's text into a button; the cross stays one of its own. */
  onPress?: () => void;
}

const SHOWN_FOR = 5000;
const COLLAPSE = { duration: 300, reduceMotion: ReduceMotion.System };
/** Milliseconds for which a closed alert keeps its place: a second press would hit what moves up, such as Stop. */
const PLACE_KEPT_FOR = 500;
const ROOM_FOR_CLOSE_BUTTON = 35;

export const Alert = ({
  type = 'info',
  title,
  message,
  children,
  dismissable,
  autoDismiss,
  onClose,
  onPress,
  style,
  ...view
}: AlertProps) => {
  const { theme } = useTheme();
  const { t } = useTranslation();
  const timer = useOwnedTimer();
  const [stage, setStage] = useState<'shown' | 'closing' | 'gone'>('shown');
  const notice = useRef<View>(null);
  const firstHeight = useRef(0);
  const height = useSharedValue(0);
  const opacity = useSharedValue(1);
  const collapsing = useAnimatedStyle(() => ({ height: height.get(), opacity: opacity.get() }));

  const isShown = stage === 'shown';
  const close = useCallback(() => {
    timer.cancel();
    handFocusOn(notice.current);
    onClose?.();
    setStage('closing');
    height.set(firstHeight.current);
    opacity.set(withTiming(0, COLLAPSE));
    const collapse = withTiming(0, COLLAPSE, () => scheduleOnRN(setStage, 'gone'));
    // `Never`, as reduced motion would skip the delay.
    height.set(withDelay(PLACE_KEPT_FOR, collapse, ReduceMotion.Never));
  }, [timer, onClose, height, opacity]);

  useEffect(() => {
    if (!autoDismiss || !isShown) return;
    timer.start(close, SHOWN_FOR);
    return timer.cancel;
  }, [autoDismiss, isShown, timer, close]);

  if (stage === 'gone') return null;

  const { glyph, color, tint } = NOTICE_LOOKS[type];
  const words = (
    <>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: theme.spacingXS,
          marginBottom: message ? theme.spacingXS : 0,
          paddingEnd: dismissable ? ROOM_FOR_CLOSE_BUTTON : 0,
        }}
      >
        <Icon icon={glyph} iconColor={legibleOn(theme[tint], theme[color])} />
        <Typography
          type={children ? 'bodyBig' : 'bodySmall'}
          bold={Boolean(message || children)}
          style={{ flexShrink: 1 }}
        >
          {title}
        </Typography>
      </View>
      {message ? <Typography type="bodySmall">{message}</Typography> : null}
    </>
  );
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => (firstHeight.current ||= nativeEvent.layout.height)}
      style={isShown ? undefined : [{ overflow: 'hidden' }, collapsing]}
    >
      <View
        ref={notice}
        accessibilityRole="alert"
        {...view}
        style={[
          {
            borderWidth: 1,
            borderColor: theme[color],
            backgroundColor: theme[tint],
            borderRadius: theme.roundnessBorderRadius,
            overflow: 'hidden',
            paddingHorizontal: normalizeSize(7),
            paddingVertical: normalizeSize(7, true),
          },
          style,
        ]}
      >
        {onPress ? (
          <Pressable
            role="button"
            disabled={!isShown}
            hitSlop={7}
            onPress={onPress}
            style={({ pressed }) => pressed && { opacity: 0.8 }}
          >
            {words}
          </Pressable>
        ) : (
          words
        )}
        {children ? (
          <>
            <SpacingComponent />
            {children}
          </>
        ) : null}
        {dismissable && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('common:close')}
            disabled={!isShown}
            onPress={close}
            // The touch area is as large as a finger, while the cross itself stays in the corner.
            style={{ position: 'absolute', top: 0, end: 0, padding: 7, paddingStart: 17, paddingBottom: 17 }}
          >
            <Icon icon="x" />
          </Pressable>
        )}
      </View>
    </Animated.View>
  );
};
