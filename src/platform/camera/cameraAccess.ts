import { Camera } from 'expo-camera';

/** Whether the camera may be used. With `mayAsk` the system asks its user where it still does. */
export const hasCameraAccess = async (mayAsk: boolean): Promise<boolean> => {
  try {
    const { granted } = await Camera.getCameraPermissionsAsync().catch(() => ({ granted: false }));
    return granted || (mayAsk && (await Camera.requestCameraPermissionsAsync()).granted);
  } catch {
    return false;
  }
};
