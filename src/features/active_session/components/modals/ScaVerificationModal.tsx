import { useState } from 'react';

import { answerOf } from '@/app/cache/answerOf';
import { isRecord } from '@/app/cache/isRecord';
import { toRequestError } from '@/app/cache/RequestError';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { ErrorBody, PaymentTransaction } from '@/backend_client';
import { Button, useToast } from '@/design_system';
import { useAskBank } from '@/features/payments/components/authentication/useAskBank';
import { WALLET_TYPES } from '@/features/payments/data/methods/waysToPay';
import { QuestionModal } from '@/shared/confirm/QuestionModal';

interface Props {
  scaPendingTransaction: PaymentTransaction;
  /** Called with the reason of a failure; without this function a toast tells it. */
  onScaAuthenticationFailure?: (reason: string) => void;
}

const reasonOf = (error: unknown): string | undefined => {
  if (!isRecord(error)) return undefined;
  const { message }: ErrorBody = answerOf(toRequestError(error)).body;
  return [error.message, message, error.localizedMessage].find(
    (text): text is string => typeof text === 'string' && text !== '',
  );
};

/** Leads the driver to the bank's question, without which the amount isn't held. A phone's wallet asks by itself. */
export const ScaVerificationModal = ({ scaPendingTransaction, onScaAuthenticationFailure }: Props) => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const { askBank, isOnPage } = useAskBank({ checkForAuthorized: true });
  const [isBusy, setIsBusy] = useState(false);
  const [isAuthenticated, setIsAuthenticated] = useState(false);
  if (WALLET_TYPES.some((wallet) => wallet === scaPendingTransaction.walletType)) return null;

  const authenticate = async () => {
    setIsBusy(true);
    try {
      setIsAuthenticated(await askBank(scaPendingTransaction));
    } catch (error) {
      const failed = t('session:running.sca-failed-title');
      if (onScaAuthenticationFailure) onScaAuthenticationFailure(reasonOf(error) ?? failed);
      else showErrorToast(failed);
    }
    setIsBusy(false);
  };

  return (
    <QuestionModal
      isVisible={!isAuthenticated}
      title={t('session:running.sca-required-modal-title')}
      texts={[t('session:running.sca-required-modal-body')]}
    >
      <Button isLoading={isBusy || isOnPage} onPress={authenticate}>
        {t('session:running.authenticate-now-button')}
      </Button>
    </QuestionModal>
  );
};
