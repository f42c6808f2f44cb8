import { useBackButton } from './useBackButton';

export interface Layer {
  isOpen: boolean;
  /** No other screen covers its own. */
  isInView: boolean;
}

/** Back closes an open layer of a screen from which it would otherwise leave the app. */
export const useBackOnFirstScreen = (onBack: () => void, { isOpen, isInView }: Layer): void =>
  useBackButton(onBack, isOpen && isInView);
