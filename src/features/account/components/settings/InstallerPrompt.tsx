import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Button, Modal, Typography, useTheme } from '@/design_system';

interface Props {
  isVisible: boolean;
  isInstaller: boolean;
  onConfirm: () => void;
  onCancel: () => void;
  /** By a press beside it, or a drag. */
  onDismiss: () => void;
}

/** Asks before installer mode goes on or off. */
export const InstallerPrompt = ({ isVisible, isInstaller, onConfirm, onCancel, onDismiss }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const title = t(isInstaller ? 'ble-installer:prompt-disable.header' : 'ble-installer:prompt-enable.header');
  return (
    <Modal isVisible={isVisible} onClose={onDismiss} onBackdropPress={onDismiss}>
      <View style={{ gap: theme.spacingS }}>
        <Typography bold textAlign="center">
          {title}
        </Typography>
        {!isInstaller && <Typography textAlign="center">{t('ble-installer:prompt-enable.text')}</Typography>}
        <Button leftIcon="check-circle" onPress={onConfirm}>
          {t('message:confirm')}
        </Button>
        <Button type="secondary" leftIcon="x-circle" onPress={onCancel}>
          {t('message:cancel')}
        </Button>
      </View>
    </Modal>
  );
};
