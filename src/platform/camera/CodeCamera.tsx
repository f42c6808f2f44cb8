import { type BarcodeSettings, CameraView } from 'expo-camera';
import { useRef } from 'react';

import type { CodeCameraProps } from './types';
import { useCodeReader } from './useCodeReader';

const CODES: BarcodeSettings = { barcodeTypes: ['qr', 'ean13'] };

/** The back camera, reading the codes that chargers carry. It runs for as long as it is drawn. */
export const CodeCamera = ({ isTorchOn, zoom, onCode, onError, onUnavailable, style }: CodeCameraProps) => {
  const hasStarted = useRef(false);
  if (!useCodeReader().isReady) return null;
  return (
    <CameraView
      facing="back"
      zoom={zoom}
      enableTorch={isTorchOn}
      barcodeScannerSettings={CODES}
      onBarcodeScanned={({ data }) => data && onCode(data)}
      onCameraReady={() => (hasStarted.current = true)}
      onMountError={({ message }) => {
        onError(new Error(message));
        if (!hasStarted.current) onUnavailable();
      }}
      style={style}
    />
  );
};
