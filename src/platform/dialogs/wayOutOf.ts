import type { AlertButton } from 'react-native';

/** The button that leaving the dialog presses: one that only closes it, else one to cancel. There may be none. */
export const wayOutOf = (buttons: readonly AlertButton[]): AlertButton | undefined =>
  buttons.length === 1
    ? buttons[0]
    : (buttons.find(({ onPress }) => !onPress) ?? buttons.find(({ style }) => style === 'cancel'));
