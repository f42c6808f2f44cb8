import { Alert, type AlertButton, type AlertOptions } from 'react-native';

/** The system's own dialog; what the user chooses comes through the buttons' `onPress`. */
export const showAlert = (title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void =>
  Alert.alert(title, message, buttons, options);
