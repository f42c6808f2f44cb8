import type { StyleProp, ViewStyle } from 'react-native';

export interface CodeCameraProps {
  isTorchOn: boolean;
  /** From 0, none, to 1, all that the camera has. */
  zoom: number;
  /** Again and again, for as long as a code is in sight. */
  onCode: (text: string) => void;
  onError: (error: Error) => void;
  /** The device has none, or another app holds it. */
  onUnavailable: () => void;
  style?: StyleProp<ViewStyle>;
}
