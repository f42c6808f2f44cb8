import { useBackButton } from './useBackButton';

export interface Layer {
  isOpen: boolean;
  /** No other screen covers the layer's screen. */
  isInView: boolean;
}

/** Back, or a keyboard's Escape, closes an open layer and leaves the screen beneath it. */
export const useCloseOnBack = (onClose: () => void, { isOpen, isInView }: Layer): void =>
  useBackButton(onClose, isOpen && isInView);
