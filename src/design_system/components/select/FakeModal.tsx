import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet } from 'react-native';

interface Props {
  /** Read out by a screen reader when the layer opens. */
  label: string;
  onClose: () => void;
  children: ReactNode;
}

/**
 * Covers the whole window, above every screen: a press beside the children, the back button
 * and the Escape key close it.
 */
export const FakeModal = ({ label, onClose, children }: Props) => (
  <Modal aria-label={label} visible transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onClose}>
    <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={StyleSheet.absoluteFill} />
    {children}
  </Modal>
);
