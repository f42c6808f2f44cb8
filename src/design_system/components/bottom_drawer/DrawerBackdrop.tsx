import type { RefObject } from 'react';
import type { View } from 'react-native';

import { useFocusInside } from '../keyboard/useFocusInside';
import { ModalOverlay } from '../modal/ModalOverlay';

interface Props {
  drawer: RefObject<View | null>;
  onClose: () => void;
}

/** There while a drawer is open that the screen behind waits for. */
export const DrawerBackdrop = ({ drawer, onClose }: Props) => {
  useFocusInside(drawer, onClose);
  return <ModalOverlay onPress={onClose} />;
};
