import { thisApp } from '@/app/backend/thisApp';
import { useTranslation } from '@/app/localisation/useTranslation';
import { Button, Typography, useTheme } from '@/design_system';
import { enableBluetooth } from '@/platform/bluetooth/enableBluetooth';
import { operatingSystem } from '@/platform/device/operatingSystem';
import { openURL } from '@/platform/links/openURL';
import { FormBody } from '@/shared/forms/FormBody';

import { BLEScreenState, getBleComponentTexts } from '../../data/bluetooth/bleScreenStates';
import { GlyphCircle } from './GlyphCircle';

const isIos = operatingSystem === 'ios';

const askToEnable = () => void (isIos ? openURL('App-Prefs:Bluetooth').catch(() => undefined) : enableBluetooth());

/** Says how it stands with Bluetooth, and offers the way on. */
export const BluetoothStateView = ({ state, onScanAgain }: { state: BLEScreenState; onScanAgain?: () => void }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { descriptionTextKey, buttonTextKey, footerTextKey } = getBleComponentTexts(state, isIos);
  const appName = thisApp.name;
  return (
    <FormBody style={{ flexGrow: 1, justifyContent: 'center', gap: theme.spacingM }}>
      <GlyphCircle icon="bluetooth" share={0.7} />
      <Typography textAlign="center" aria-live="polite">
        {t(descriptionTextKey, { appName })}
      </Typography>
      {buttonTextKey && (
        <Button onPress={state === BLEScreenState.NOT_ENABLED ? askToEnable : onScanAgain}>
          {t(buttonTextKey, { appName })}
        </Button>
      )}
      {footerTextKey && (
        <Typography type="bodySmall" textAlign="center">
          {t(footerTextKey, { appName })}
        </Typography>
      )}
    </FormBody>
  );
};
