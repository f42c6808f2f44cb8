import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Button, DialogText, DialogTitle, Modal, useTheme } from '@/design_system';

interface Props {
  isVisible: boolean;
  /** In the bank's words. */
  failureReason?: string;
  onDismiss: () => void;
  /** The session has started, and it was the bank's question that failed. */
  isScaFailure?: boolean;
}

/** The bank did not hold the amount for a session. */
export const PreAuthFailureModal = ({ isVisible, failureReason, onDismiss, isScaFailure }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const text = failureReason
    ? t(`session:start.${isScaFailure ? 'sca-' : ''}pre-authorization-failed-with-reason`, {
        // The text brings its own full stop.
        failureReason: failureReason.replace(/\.$/, ''),
      })
    : t('session:start.pre-authorization-failed');
  return (
    <Modal type="danger" isVisible={isVisible} onClose={onDismiss} onBackdropPress={onDismiss}>
      <View style={{ gap: theme.spacingS }}>
        <DialogTitle>{t('session:start.pre-authorization-failed-title')}</DialogTitle>
        <DialogText>{text}</DialogText>
        <Button leftIcon="x-circle" onPress={onDismiss}>
          {t('common:close')}
        </Button>
      </View>
    </Modal>
  );
};
