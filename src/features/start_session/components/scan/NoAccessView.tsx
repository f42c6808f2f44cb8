import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Button, Separator, Typography, useTheme } from '@/design_system';
import { openAppSettings } from '@/platform/links/openAppSettings';
import { FormBody } from '@/shared/forms/FormBody';

import { IdEntry, type IdEntryProps } from './IdEntry';
import { ScanQRTestIds } from './ScanQRTestIds';

interface Props extends IdEntryProps {
  mayType: boolean;
  /** Whether the system's question about the camera is still open. */
  isUndecided: boolean;
  askAgain: () => void;
}

/** Without a camera the id can still be typed, unless the operator wants no typed ids. */
export const NoAccessView = ({ mayType, isUndecided, askAgain, ...entry }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return (
    <FormBody>
      {/* Takes its room from the start: else the field below would move from under a finger. */}
      <View aria-hidden={isUndecided} style={{ gap: theme.spacingS, opacity: isUndecided ? 0 : 1 }}>
        <Typography textAlign="center">
          {t(mayType ? 'scanqr:no-camera' : 'common:permission-denied.message')}
        </Typography>
        <Button
          type="secondary"
          disabled={isUndecided || entry.isDisabled}
          // Asks only if the settings can't open: on Android the question would lie over them.
          onPress={() => void openAppSettings().then((isOpen) => isOpen || askAgain())}
          testID={ScanQRTestIds.GoToAppSettings}
        >
          {t('common:go-to-app-settings')}
        </Button>
        {mayType && <Separator />}
      </View>
      {mayType && (
        <IdEntry {...entry} inputTestID={ScanQRTestIds.EnterCodeInput} buttonTestID={ScanQRTestIds.EnterCode} />
      )}
    </FormBody>
  );
};
