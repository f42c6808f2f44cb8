import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { ButtonIcon, Icon, Item, useTheme } from '@/design_system';
import { useBackButton } from '@/design_system/components/keyboard/useBackButton';
import { useFocusInside } from '@/design_system/components/keyboard/useFocusInside';
import { useDoublePressGuard } from '@/design_system/components/pressable/useDoublePressGuard';

import type { MenuEntry } from './chargerSettings';

interface Props {
  entries: readonly MenuEntry[];
  isOpen: boolean;
  onClose: () => void;
  /** Called once the menu has slid out of view. */
  onClosed: () => void;
}

const HIDDEN = -400;
const SHOWN = 12;

/** A panel that slides in from the end of the header. */
export const ChargerMenu = ({ entries, isOpen, onClose: close, onClosed }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { top } = useSafeAreaInsets();
  const panel = useRef<View>(null);
  const [offset] = useState(() => new Animated.Value(HIDDEN));
  useBackButton(close);
  useFocusInside(panel, close);
  const guard = useDoublePressGuard(isOpen);

  const leave = useEffectEvent(onClosed);
  useEffect(() => {
    const slide = Animated.timing(offset, { toValue: isOpen ? SHOWN : HIDDEN, duration: 300, useNativeDriver: false });
    slide.start(({ finished }) => finished && !isOpen && leave());
    return () => slide.stop();
  }, [isOpen, offset]);

  return (
    <View style={[StyleSheet.absoluteFill, { overflow: 'hidden' }, guard]}>
      <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={close} />
      <Animated.View
        ref={panel}
        role="dialog"
        tabIndex={-1}
        aria-modal
        aria-label={t('personalAssets:configuration.title')}
        style={{
          position: 'absolute',
          top: top + theme.spacingXS,
          end: offset,
          width: 280,
          maxHeight: '90%',
          padding: theme.spacingXS,
          borderRadius: theme.roundnessBorderRadius,
          borderWidth: 1,
          borderColor: theme.color2,
          backgroundColor: theme.colorBase,
          boxShadow: '0 4px 24px rgba(0, 0, 0, 0.3)',
        }}
      >
        <ButtonIcon
          icon="x"
          size="M"
          accessibilityLabel={t('message:close')}
          style={{ alignSelf: 'flex-end' }}
          onPress={close}
        />
        <ScrollView contentContainerStyle={{ gap: theme.spacingXXS, paddingTop: theme.spacingXS }}>
          {entries.map(({ icon, text, onPress }) => (
            <Item
              key={text}
              title={text}
              leftElement={<Icon icon={icon} size="M" />}
              onPress={() => {
                close();
                onPress();
              }}
            />
          ))}
        </ScrollView>
      </Animated.View>
    </View>
  );
};
