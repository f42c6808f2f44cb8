import type { AlertButton } from 'react-native';

/** The button that counts as pressed when the user leaves the dialog: it only closes the dialog, or cancels. */
export const wayOutOf = (buttons: readonly AlertButton[]): AlertButton | undefined =>
  buttons.length === 1
    ? buttons[0]
    : (buttons.find(({ onPress }) => !onPress) ?? buttons.find(({ style }) => style === 'cancel'));
