import { useTranslation } from '@/app/localisation/useTranslation';
import { Button, Separator, Typography } from '@/design_system';
import { openAppSettings } from '@/platform/links/openAppSettings';

import { IdEntry, type IdEntryProps } from './IdEntry';
import { ScanQRTestIds } from './ScanQRTestIds';

interface Props extends IdEntryProps {
  /** The system's question is still open. */
  isUndecided: boolean;
  onBackFromSettings: () => void;
}

/** Without a camera the id can still be typed. */
export const NoAccessView = ({ isUndecided, onBackFromSettings, ...entry }: Props) => {
  const { t } = useTranslation();
  return (
    <>
      {!isUndecided && (
        <>
          <Typography textAlign="center">{t('scanqr:no-camera')}</Typography>
          <Button
            type="secondary"
            disabled={entry.isDisabled}
            onPress={() => void openAppSettings().then(onBackFromSettings, onBackFromSettings)}
            testID={ScanQRTestIds.GoToAppSettings}
          >
            {t('common:go-to-app-settings')}
          </Button>
          <Separator />
        </>
      )}
      <IdEntry {...entry} inputTestID={ScanQRTestIds.EnterCodeInput} buttonTestID={ScanQRTestIds.EnterCode} />
    </>
  );
};
