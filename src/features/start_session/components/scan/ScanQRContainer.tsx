import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Alert, useTheme } from '@/design_system';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { FormPage } from '@/shared/forms/FormPage';

import { ManualInputView } from './ManualInputView';
import { NoAccessView } from './NoAccessView';
import { useCameraAccess } from './useCameraAccess';
import type { AfterScan } from './useChargerLookup';
import { useScanning } from './useScanning';
import { WithCameraView } from './WithCameraView';

export interface ScanParameters {
  /** The code from a link that has opened the screen. */
  qrCode?: string;
  onSuccessNavToScreen?: AfterScan;
}

/** Looks up each link once. A link that is opened again comes as a new `parameters` object with the same content. */
export const ScanQRContainer = ({ parameters }: { parameters: ScanParameters | undefined }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const { onSuccessNavToScreen = 'StartChargingSession' } = parameters ?? {};
  const { isQRScannerDisabled, shouldRemoveEnterIdManually } = useSettings().features?.qrScanner ?? {};
  const hasScanner = !isQRScannerDisabled;
  const mayType = !shouldRemoveEnterIdManually;
  const camera = useCameraAccess(hasScanner);
  const { handleCodeScanned, enter, follow, failure, forgetFailure, isBusy, isDisabled } =
    useScanning(onSuccessNavToScreen);
  const [isTyping, setTyping] = useState(false);
  const [manualInput, setManualInput] = useState('');

  const [arrived, setArrived] = useState<ScanParameters>();
  if (parameters?.qrCode && parameters !== arrived) {
    setArrived(parameters);
    setManualInput(parameters.qrCode);
  }
  const lookUpLinked = useEffectEvent(follow);
  useEffect(() => {
    if (arrived?.qrCode) void lookUpLinked(arrived.qrCode);
  }, [arrived]);

  const lacksCamera = hasScanner && !camera.isUsable;
  const showsCamera = hasScanner && !lacksCamera && !isTyping;
  const scanTitle = onSuccessNavToScreen === 'ReadRfIdTag' ? 'rfids:titles.scan' : 'rfids:tab-label';
  const title = t(showsCamera || !mayType ? scanTitle : 'enterCode:title');
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  const startOver = () => {
    setManualInput('');
    setTyping(false);
    forgetFailure();
  };
  const entry = { isDisabled, manualInput, setManualInput, isLoading: isBusy, onEnter: enter };

  return (
    <FormPage showLoading={!hasScanner && !mayType && isBusy} onBlur={startOver} style={{ gap: theme.spacingS }}>
      {failure === 'failed' && (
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
      {lacksCamera && (
        <NoAccessView
          {...entry}
          mayType={mayType}
          isUndecided={camera.isUsable === undefined}
          askAgain={camera.askAgain}
        />
      )}
      {showsCamera && (
        <WithCameraView
          isDisabled={isDisabled}
          switchToManualInput={mayType ? () => setTyping(true) : undefined}
          handleCodeScanned={handleCodeScanned}
          onUnavailable={camera.giveUp}
        />
      )}
      {!lacksCamera && !showsCamera && mayType && (
        <ManualInputView {...entry} goToCameraView={startOver} hideBackButton={!hasScanner} />
      )}
    </FormPage>
  );
};
