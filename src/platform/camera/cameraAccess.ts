import { Camera } from 'expo-camera';

/** Whether the camera may be used. With `mayAsk` the system asks the user, unless they have refused for good. */
export const hasCameraAccess = async (mayAsk: boolean): Promise<boolean> => {
  try {
    const { granted } = await Camera.getCameraPermissionsAsync().catch(() => ({ granted: false }));
    return granted || (mayAsk && (await Camera.requestCameraPermissionsAsync()).granted);
  } catch {
    return false;
  }
};
