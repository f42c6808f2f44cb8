import { useEffect, useState, type ReactNode } from 'react';
import { ScrollView, useWindowDimensions, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { SCREEN_COLUMN } from '../../theme/screenColumn';
import { useTheme } from '../../theme/useTheme';
import { SheetHandle } from '../sheet_handle/SheetHandle';

const BACKGROUNDS = {
  info: 'colorInfo30',
  success: 'colorSuccess30',
  warning: 'colorWarning30',
  danger: 'colorDanger30',
} as const;
export type ModalType = keyof typeof BACKGROUNDS;

interface Props {
  type?: ModalType;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Called after the sheet was dragged off the screen. */
  onDismiss: () => void;
}

const SLIDE = { duration: 300 };
const AROUND_HANDLE = { top: 0, height: 44 };

export const ModalSheet = ({ type, style, children, onDismiss }: Props) => {
  const { theme } = useTheme();
  const insets = useSafeAreaInsets();
  const { height } = useWindowDimensions();

  /** How far the sheet is below its place. */
  const offset = useSharedValue(height);
  const offsetAtStart = useSharedValue(0);
  useEffect(() => {
    offset.set(withTiming(0, SLIDE));
  }, [offset]);

  const [room, setRoom] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const scrolls = contentHeight > room + 1;

  const drag = Gesture.Pan()
    .withTestId('modal-sheet')
    // Where the content scrolls, only the handle drags the sheet.
    .hitSlop(scrolls ? AROUND_HANDLE : 0)
    // A list on the sheet first has its chance to scroll, for which phones take 8 to 10 points.
    .activeOffsetY(15)
    .onStart(() => {
      offsetAtStart.set(offset.get());
    })
    .onUpdate(({ translationY }) => {
      offset.set(Math.max(0, offsetAtStart.get() + translationY));
    })
    .onEnd(() => {
      const isDismissed = offset.get() > height / 5;
      offset.set(
        withTiming(isDismissed ? height : 0, SLIDE, (finished) => {
          if (isDismissed && finished) scheduleOnRN(onDismiss);
        }),
      );
    });
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return (
    <GestureDetector gesture={drag}>
      <Animated.View
        style={[
          {
            position: 'absolute',
            bottom: 0,
            width: '100%',
            // Some of the screen stays in sight, as a press there closes the sheet.
            maxHeight: '90%',
            borderTopStartRadius: theme.spacingM / 2,
            borderTopEndRadius: theme.spacingM / 2,
            backgroundColor: type ? theme[BACKGROUNDS[type]] : theme.color2,
          },
          theme.shadows.shadowSecondary,
          slide,
          style,
        ]}
      >
        <SheetHandle spaceBelow={theme.spacingM} />
        <ScrollView
          scrollEnabled={scrolls}
          tabIndex={scrolls ? 0 : undefined}
          keyboardShouldPersistTaps="handled"
          onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
          onContentSizeChange={(_width, content) => setContentHeight(content)}
          contentContainerStyle={[
            SCREEN_COLUMN,
            {
              paddingHorizontal: theme.spacingS,
              // Inside the scrolled part: content that runs off the sheet's edge shows that there is more.
              paddingBottom: Math.max(theme.spacingM, insets.bottom + theme.spacingXS),
            },
          ]}
        >
          {children}
        </ScrollView>
      </Animated.View>
    </GestureDetector>
  );
};
