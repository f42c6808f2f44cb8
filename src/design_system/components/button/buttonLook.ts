import type { ThemeColor } from '../../types/Theme';

export const ButtonType = Object.freeze({
  primary: 'primary',
  secondary: 'secondary',
  text: 'text',
  danger: 'danger',
} as const);
export type ButtonType = keyof typeof ButtonType;

interface ButtonLook {
  /** Lies under the gradient of a primary button. */
  background?: ThemeColor;
  border?: ThemeColor;
  label: ThemeColor;
}

export const BUTTON_LOOKS: Readonly<Record<ButtonType, ButtonLook>> = {
  primary: { background: 'colorPrimary', label: 'colorTextOnPrimary' },
  secondary: { background: 'colorBase', border: 'colorPrimary', label: 'colorTextNormal' },
  text: { label: 'colorPrimary' },
  danger: { background: 'colorDanger', label: 'colorTextOnPrimary' },
};
