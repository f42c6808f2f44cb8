import type { GestureResponderEvent } from 'react-native';

/** The finger that touches what it isn't meant for. Phones' guard tells it; browsers' guard covers the button instead. */
let finger: string | undefined;

export const tellSecondPress = (identifier: string | undefined): void => {
  finger = identifier;
};

/** Whether a press was meant for what lay there before. One by a keyboard has no finger. */
export const isSecondPress = (press: GestureResponderEvent): boolean =>
  finger !== undefined && press.nativeEvent.identifier === finger;
