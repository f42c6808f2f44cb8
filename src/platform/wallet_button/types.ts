export interface WalletButtonProps {
  /** Which words the wallet puts beside its mark. */
  buttonType?: 'Pay' | 'TopUp';
  appearance: 'Black' | 'White';
  /** The wallet's name, for screen readers. */
  label: string;
  radius: number;
  height: number;
  onPress: () => void;
}
