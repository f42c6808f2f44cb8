import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Alert, Button, Separator, Typography, useTheme } from '@/design_system';
import { useSettings } from '@/features/account/data';
import { EnterIdTestIds } from '@/features/locations/components/testIds';
import { openAppSettings } from '@/platform/links/openAppSettings';
import { FormPage } from '@/shared/forms/FormPage';

import { IdEntry } from './IdEntry';
import { ScanQRTestIds } from './ScanQRTestIds';
import { useCameraAccess } from './useCameraAccess';
import type { AfterScan } from './useChargerLookup';
import { useScanning } from './useScanning';
import { WithCameraView } from './WithCameraView';

export interface ScanParameters {
  /** The code of a link. */
  qrCode?: string;
  onSuccessNavToScreen?: AfterScan;
}

/** A link that comes again brings new `parameters`, though they say the same: each arrival is looked up once. */
export const ScanQRContainer = ({ parameters }: { parameters: ScanParameters | undefined }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const { onSuccessNavToScreen = 'StartChargingSession' } = parameters ?? {};
  const hasScanner = !useSettings().features?.qrScanner?.isQRScannerDisabled;
  const camera = useCameraAccess(hasScanner);
  const { handleCodeScanned, enter, failure, forgetFailure, isBusy, isDisabled } = useScanning(onSuccessNavToScreen);
  const [isTyping, setTyping] = useState(false);
  const [manualInput, setManualInput] = useState('');

  const [arrived, setArrived] = useState<ScanParameters>();
  if (parameters?.qrCode && parameters !== arrived) {
    setArrived(parameters);
    setManualInput(parameters.qrCode);
  }
  const lookUpLinked = useEffectEvent(enter);
  useEffect(() => {
    if (arrived?.qrCode) lookUpLinked(arrived.qrCode);
  }, [arrived]);

  const lacksCamera = hasScanner && !camera.isGranted;
  const showsCamera = hasScanner && !lacksCamera && !isTyping;
  const scanTitle = onSuccessNavToScreen === 'ReadRfIdTag' ? 'rfids:titles.scan' : 'rfids:tab-label';
  const title = t(showsCamera ? scanTitle : 'enterCode:title');
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const startOver = () => {
    setManualInput('');
    setTyping(false);
    forgetFailure();
  };
  const openSettings = () => void openAppSettings().then(camera.askAgain, camera.askAgain);

  return (
    <FormPage onBlur={startOver} style={{ gap: theme.spacingS }}>
      {failure === 'unanswered' && (
        <Alert type="warning" dismissable title={t('common:generic-error.message')} onClose={forgetFailure} />
      )}
      {typeof failure === 'object' && (
        <Alert
          type="warning"
          dismissable
          title={t('personalAssets:unknown-id.title')}
          message={t('personalAssets:unknown-id.description', failure)}
          onClose={forgetFailure}
        />
      )}
      {lacksCamera && camera.isGranted === false && (
        <>
          <Typography textAlign="center">{t('scanqr:no-camera')}</Typography>
          <Button type="secondary" disabled={isDisabled} onPress={openSettings} testID={ScanQRTestIds.GoToAppSettings}>
            {t('common:go-to-app-settings')}
          </Button>
          <Separator />
        </>
      )}
      {showsCamera ? (
        <WithCameraView
          isDisabled={isDisabled}
          switchToManualInput={() => setTyping(true)}
          handleCodeScanned={handleCodeScanned}
        />
      ) : (
        <IdEntry
          {...{ isDisabled, manualInput, setManualInput }}
          isLoading={isBusy}
          onEnter={enter}
          inputTestID={lacksCamera ? ScanQRTestIds.EnterCodeInput : EnterIdTestIds.EnterIdInput}
          buttonTestID={lacksCamera ? ScanQRTestIds.EnterCode : EnterIdTestIds.ContinueButton}
        />
      )}
      {isTyping && !lacksCamera && (
        <Button type="secondary" disabled={isDisabled} onPress={startOver} testID={EnterIdTestIds.CancelButton}>
          {t('rfids:cancel-button')}
        </Button>
      )}
    </FormPage>
  );
};
