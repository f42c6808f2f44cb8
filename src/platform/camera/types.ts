import type { StyleProp, ViewStyle } from 'react-native';

export interface CodeCameraProps {
  isTorchOn: boolean;
  /** From 0, no zoom, to 1, the camera's strongest. */
  zoom: number;
  /** Called again and again, for as long as a code is in sight. */
  onCode: (text: string) => void;
  onError: (error: Error) => void;
  /** The device has no camera, or another app holds it. */
  onUnavailable: () => void;
  style?: StyleProp<ViewStyle>;
}
