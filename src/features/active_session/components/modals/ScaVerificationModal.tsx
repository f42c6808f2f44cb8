import { useState } from 'react';
import { View } from 'react-native';

import { answerOf } from '@/app/cache/answerOf';
import { isRecord } from '@/app/cache/isRecord';
import { toRequestError } from '@/app/cache/RequestError';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { type ErrorBody, PaymentProcessorTypeEnum, type PaymentTransaction } from '@/backend_client';
import { Button, DialogText, DialogTitle, Modal, useTheme, useToast } from '@/design_system';
import { useConfirmScaWeb } from '@/features/payments/components/authentication/useConfirmScaWeb';
import { usePaymentMethods } from '@/features/payments/data/methods/usePaymentMethods';
import { WALLET_TYPES } from '@/features/payments/data/methods/waysToPay';
import { PaymentProcessorService } from '@/features/payments/data/processor/PaymentProcessorService';
import { processorFor } from '@/features/payments/data/processor/processorFor';

interface Props {
  scaPendingTransaction: PaymentTransaction;
  /** Without it a toast tells of the failure. */
  onScaAuthenticationFailure?: (reason: string) => void;
}

const reasonOf = (error: unknown): string | undefined => {
  if (!isRecord(error)) return undefined;
  const { message }: ErrorBody = answerOf(toRequestError(error)).body;
  return [error.message, message, error.localizedMessage].find(
    (text): text is string => typeof text === 'string' && text !== '',
  );
};

/** The bank wants to hear from the driver before it holds the amount. A platform wallet asks by itself. */
export const ScaVerificationModal = ({ scaPendingTransaction, onScaAuthenticationFailure }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { showErrorToast } = useToast();
  const dispatch = useAppDispatch();
  const known = usePaymentMethods().paymentSettings?.paymentProcessor?.type;
  const { confirmWebSca, loading } = useConfirmScaWeb();
  const [isBusy, setIsBusy] = useState(false);
  const [isAuthenticated, setIsAuthenticated] = useState(false);
  const { id, scaMeta, walletType } = scaPendingTransaction;
  if (WALLET_TYPES.some((wallet) => wallet === walletType)) return null;

  const askBank = async (): Promise<boolean> => {
    const processor = scaMeta && (await dispatch(processorFor(scaPendingTransaction, known)));
    if (!processor) return false;
    if (processor !== PaymentProcessorTypeEnum.Stripe)
      return confirmWebSca({ transactionId: String(id), paymentMethodResponse: scaMeta, checkForAuthorized: true });
    await PaymentProcessorService.handleSCATransaction(processor, scaMeta);
    return true;
  };
  const authenticate = async () => {
    setIsBusy(true);
    try {
      setIsAuthenticated(await askBank());
    } catch (error) {
      const failed = t('session:running.sca-failed-title');
      if (onScaAuthenticationFailure) onScaAuthenticationFailure(reasonOf(error) ?? failed);
      else showErrorToast(failed);
    }
    setIsBusy(false);
  };

  return (
    <Modal isVisible={!isAuthenticated}>
      <View style={{ gap: theme.spacingS }}>
        <DialogTitle>{t('session:running.sca-required-modal-title')}</DialogTitle>
        <DialogText>{t('session:running.sca-required-modal-body')}</DialogText>
        <Button isLoading={isBusy || loading} onPress={authenticate}>
          {t('session:running.authenticate-now-button')}
        </Button>
      </View>
    </Modal>
  );
};
