import { useId, useRef, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';

import { useTheme } from '../../theme/useTheme';
import { useBackButton } from '../keyboard/useBackButton';
import { useFocusInside } from '../keyboard/useFocusInside';
import { useDoublePressGuard } from '../pressable/useDoublePressGuard';
import { ModalSheet, type ModalType } from './ModalSheet';

export interface ModalLayerProps {
  /** After a press beside the sheet, and after a drag that took it off the screen. */
  onClose?: () => void;
  /** When Android's back button is pressed. */
  onBackdropPress?: () => void;
  type?: ModalType;
  /** Of the sheet. */
  style?: StyleProp<ViewStyle>;
  /** Whether the screen behind is dimmed. */
  overlayVisible?: boolean;
  children?: ReactNode;
  testID?: string;
}

const doNothing = () => undefined;

export const ModalLayer = ({
  onClose = doNothing,
  onBackdropPress = doNothing,
  overlayVisible = true,
  testID,
  ...sheet
}: ModalLayerProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const layer = useRef<View>(null);
  const contentId = useId();
  useBackButton(onBackdropPress);
  useFocusInside(layer, onClose);
  const guard = useDoublePressGuard();
  const overlayColor = theme.theme === 'LIGHT' ? 'rgba(255, 255, 255, 0.5)' : 'rgba(0, 0, 0, 0.5)';

  return (
    <View
      ref={layer}
      role="dialog"
      aria-modal
      aria-labelledby={contentId}
      tabIndex={-1}
      onAccessibilityEscape={onClose}
      style={[StyleSheet.absoluteFill, { outlineStyle: 'solid', outlineWidth: 0 }, guard]}
      testID={testID}
    >
      <Pressable
        role="button"
        aria-label={t('common:close')}
        tabIndex={-1}
        onPress={onClose}
        style={[StyleSheet.absoluteFill, { backgroundColor: overlayVisible ? overlayColor : 'transparent' }]}
      />
      <ModalSheet {...sheet} contentId={contentId} onDismiss={onClose} />
    </View>
  );
};
