import type { AlertButton } from 'react-native';

/** What leaving a dialog means: the button that only closes it, else the one for leaving. Without any, the user has to choose. */
export const wayOutOf = (buttons: readonly AlertButton[]): AlertButton | undefined =>
  buttons.length === 1
    ? buttons[0]
    : (buttons.find(({ onPress }) => !onPress) ?? buttons.find(({ style }) => style === 'cancel'));
