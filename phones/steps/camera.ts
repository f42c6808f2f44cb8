/*
 * Goes from the scan button to the charger's screen. It renders nothing itself, so the app must
 * already be running.
 */
import { act, screen } from '@testing-library/react-native';
import { CameraView } from 'expo-camera';

import { press, see, until } from '../harness/user';

test('a code that the camera reads opens its charger, with its price', async () => {
  await press('Scan QR Code');
  const { props } = await until(() => screen.UNSAFE_getByType(CameraView));
  // No camera reads anything here, so the view's own handler is called with a code's content.
  act(() => void props.onBarcodeScanned({ type: 'qr', data: 'https://charge.demo/c/400158' }));
  await see('Price per session:');
  await see('Start Charging');
});
