import { useId, useRef, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';

import { useTheme } from '../../theme/useTheme';
import { useBackButton } from '../keyboard/useBackButton';
import { useFocusInside } from '../keyboard/useFocusInside';
import { useDoublePressGuard } from '../pressable/useDoublePressGuard';
import { DialogWords } from './DialogWords';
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
  /** Names it where its content has no heading; see `DialogTitle`. */
  label?: string;
  testID?: string;
}

const doNothing = () => undefined;

export const ModalLayer = ({
  onClose = doNothing,
  onBackdropPress = doNothing,
  overlayVisible = true,
  label,
  testID,
  ...sheet
}: ModalLayerProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const layer = useRef<View>(null);
  const words = { titleId: useId(), textId: useId() };
  useBackButton(onBackdropPress);
  useFocusInside(layer, onClose);
  const guard = useDoublePressGuard();
  const overlayColor = theme.theme === 'LIGHT' ? 'rgba(255, 255, 255, 0.5)' : 'rgba(0, 0, 0, 0.5)';

  return (
    <View
      ref={layer}
      role="dialog"
      aria-modal
      {...(label ? { 'aria-label': label } : { 'aria-labelledby': words.titleId, 'aria-describedby': words.textId })}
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
      <DialogWords value={words}>
        <ModalSheet {...sheet} onDismiss={onClose} />
      </DialogWords>
    </View>
  );
};
