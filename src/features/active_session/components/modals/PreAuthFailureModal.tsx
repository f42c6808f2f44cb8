import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Button, Modal, Typography, useTheme } from '@/design_system';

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
        <Typography type="h2" textAlign="center">
          {t('session:start.pre-authorization-failed-title')}
        </Typography>
        <Typography textAlign="center">{text}</Typography>
        <Button leftIcon="x-circle" onPress={onDismiss}>
          {t('common:close')}
        </Button>
      </View>
    </Modal>
  );
};
