import { useState, memo } from 'react';

import { type PaymentTransaction, PaymentTransactionStatusEnum } from '@/backend_client';

import { AutochargeAuthorizationModal } from './AutochargeAuthorizationModal';
import { PreAuthFailureModal } from './PreAuthFailureModal';
import { ScaVerificationModal } from './ScaVerificationModal';

/** The questions that may open over a running session. */
export const SessionModals = memo(function SessionModals({
  transaction,
}: {
  transaction: PaymentTransaction | null | undefined;
}) {
  const [failureReason, setFailureReason] = useState<string>();
  return (
    <>
      {transaction?.status === PaymentTransactionStatusEnum.Pending && !failureReason && (
        <ScaVerificationModal
          key={transaction.id}
          scaPendingTransaction={transaction}
          onScaAuthenticationFailure={setFailureReason}
        />
      )}
      <AutochargeAuthorizationModal />
      <PreAuthFailureModal
        isScaFailure
        isVisible={Boolean(failureReason)}
        failureReason={failureReason}
        onDismiss={() => setFailureReason(undefined)}
      />
    </>
  );
});
