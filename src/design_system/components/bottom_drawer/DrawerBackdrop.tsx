import type { RefObject } from 'react';
import type { View } from 'react-native';

import { useFocusInside } from '../keyboard/useFocusInside';
import { ModalOverlay } from '../modal/ModalOverlay';

interface Props {
  drawer: RefObject<View | null>;
  onClose: () => void;
}

/** Dims the screen behind an open drawer that is a dialog. */
export const DrawerBackdrop = ({ drawer, onClose }: Props) => {
  useFocusInside(drawer, onClose);
  return <ModalOverlay onPress={onClose} />;
};
