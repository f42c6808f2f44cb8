import { useId, useRef, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useBackButton } from '../keyboard/useBackButton';
import { useFocusInside } from '../keyboard/useFocusInside';
import { useDoublePressGuard } from '../pressable/useDoublePressGuard';
import { DialogWords } from './DialogWords';
import { ModalOverlay } from './ModalOverlay';
import { ModalSheet, type ModalType } from './ModalSheet';

export interface ModalLayerProps {
  /** Called after a press beside the sheet, and after a drag that took the sheet off the screen. */
  onClose?: () => void;
  /** Called when Android's back button is pressed. */
  onBackdropPress?: () => void;
  type?: ModalType;
  /** The style of the sheet. */
  style?: StyleProp<ViewStyle>;
  /** Dims the screen behind. */
  overlayVisible?: boolean;
  children?: ReactNode;
  /** The dialog's name, where its content has no heading; see `DialogTitle`. */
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
  const layer = useRef<View>(null);
  const words = { titleId: useId(), textId: useId() };
  useBackButton(onBackdropPress);
  useFocusInside(layer, onClose);
  const guard = useDoublePressGuard();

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
      <ModalOverlay isDimmed={overlayVisible} onPress={onClose} />
      <DialogWords value={words}>
        <ModalSheet {...sheet} onDismiss={onClose} />
      </DialogWords>
    </View>
  );
};
