import { useHeaderHeight } from '@react-navigation/elements';
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native';

/** Keeps a screen's content above the open keyboard. */
export const KeyboardAvoidingViewComponent = (view: KeyboardAvoidingViewProps) => (
  <KeyboardAvoidingView enabled behavior="padding" keyboardVerticalOffset={useHeaderHeight()} {...view} />
);
