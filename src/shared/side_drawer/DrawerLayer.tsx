import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useTheme } from '@/design_system';
import { useBackButton } from '@/design_system/components/keyboard/useBackButton';
import { useCloseOnBack } from '@/design_system/components/keyboard/useCloseOnBack';
import { useFocusInside } from '@/design_system/components/keyboard/useFocusInside';
import { useDoublePressGuard } from '@/design_system/components/pressable/useDoublePressGuard';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

interface Props {
  side: 'start' | 'end';
  label: string;
  /** From 0, out of sight, to 1. */
  openness: SharedValue<number>;
  onClose: () => void;
  children: ReactNode;
}

const WIDTH = 320;
/** Points that stay free beside the drawer in a narrow window: a press there closes it. */
const WAY_OUT = 40;
/** Milliseconds until a browser's history is at rest: the menu also opens on the way back from a section. */
const UNTIL_REST = 250;

export const DrawerLayer = ({ side, label, openness, onClose, children }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const maxWidth = useWindowDimensions().width - WAY_OUT;
  const layer = useRef<View>(null);
  useBackButton(onClose);
  const [isAtRest, setIsAtRest] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsAtRest(true), UNTIL_REST);
    return () => clearTimeout(timer);
  }, []);
  useCloseOnBack(onClose, { isOpen: isAtRest, isInView: useIsFocused() });
  useFocusInside(layer, onClose);
  const guard = useDoublePressGuard();

  const outwards = (side === 'start') === isRTLEnabled() ? WIDTH : -WIDTH;
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: (1 - openness.get()) * outwards }] }));
  const fade = useAnimatedStyle(() => ({ opacity: openness.get() }));

  return (
    <View
      ref={layer}
      role="dialog"
      aria-label={label}
      aria-modal
      tabIndex={-1}
      onAccessibilityEscape={onClose}
      style={[StyleSheet.absoluteFill, styles.layer, guard]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, fade]}>
        <Pressable role="button" aria-label={t('common:close')} tabIndex={-1} onPress={onClose} style={styles.fill} />
      </Animated.View>
      <Animated.View
        style={[
          styles.panel,
          styles[side],
          { maxWidth, backgroundColor: theme.colorBase, borderColor: theme.color1 },
          theme.shadows.shadowSecondary,
          slide,
        ]}
      >
        {children}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { overflow: 'hidden', outlineStyle: 'solid', outlineWidth: 0 },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  fill: { flex: 1 },
  panel: { position: 'absolute', top: 0, bottom: 0, width: WIDTH },
  start: { start: 0, borderEndWidth: 1 },
  end: { end: 0, borderStartWidth: 1 },
});
