import { useIsFocused } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Button, Flashlight, useTheme } from '@/design_system';
import { CodeCamera } from '@/platform/camera/CodeCamera';
import { crashReporter } from '@/platform/crash_reports/crashReporter';
import { isTablet } from '@/platform/device/operatingSystem';

import { ScanQRTestIds } from './ScanQRTestIds';

interface Props {
  isDisabled: boolean;
  /** `undefined` where the operator wants no typed ids. */
  switchToManualInput: (() => void) | undefined;
  handleCodeScanned: (text: string) => void;
  onUnavailable: () => void;
}

const LARGEST_SCALE = 10;

export const WithCameraView = ({ isDisabled, switchToManualInput, handleCodeScanned, onUnavailable }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const isInView = useIsFocused();
  const { width, height } = useWindowDimensions();
  const [isTorchOn, setTorchOn] = useState(false);
  const [scale, setScale] = useState(1);
  const pinch = useMemo(
    () =>
      Gesture.Pinch()
        .runOnJS(true)
        .onChange(({ scaleChange }) =>
          setScale((before) => Math.min(LARGEST_SCALE, Math.max(1, before * scaleChange))),
        ),
    [],
  );
  const side = Math.min(width * (isTablet ? 0.5 : 0.9), height * 0.55);

  return (
    <>
      <View style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: theme.spacingM }}>
        <GestureDetector gesture={pinch}>
          <View
            style={{
              width: side,
              height: side,
              overflow: 'hidden',
              borderRadius: theme.roundnessBorderRadius,
              backgroundColor: 'black',
            }}
          >
            {isInView && (
              <CodeCamera
                isTorchOn={isTorchOn}
                zoom={(scale - 1) / (LARGEST_SCALE - 1)}
                onCode={handleCodeScanned}
                onError={(error) => crashReporter.report(Object.assign(error, { name: 'Camera Error' }), {})}
                onUnavailable={onUnavailable}
                style={{ flex: 1 }}
              />
            )}
          </View>
        </GestureDetector>
        <Flashlight
          aria-label={t('scanqr:torch')}
          isActive={isTorchOn}
          disabled={isDisabled}
          onPress={() => setTorchOn(!isTorchOn)}
        />
      </View>
      <Button
        hidden={!switchToManualInput}
        disabled={isDisabled}
        onPress={switchToManualInput}
        testID={ScanQRTestIds.EnterIdManuallyBtn}
      >
        {t('scanqr:button')}
      </Button>
    </>
  );
};
