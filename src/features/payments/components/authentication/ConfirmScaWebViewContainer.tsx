import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect } from 'react';

import { api } from '@/app/cache/api';
import { SessionApiTag } from '@/app/cache/tags';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { PaymentTransactionStatusEnum } from '@/backend_client';

import { ConfirmScaWebViewState, setConfirmScaWebViewState } from '../../data/paymentSlice';
import { isPaymentConfirmed } from '../../data/processor/successAddresses';
import { TRANSACTION_POLL_MS } from '../../data/processor/transactionRules';
import { useGetTopUpScaTransactionQuery } from '../../data/wallet/TopUpEndpoints';
import { PaymentPage } from '../pages/PaymentPage';
import { useLeave } from '@/app/routes/useLeave';
import { useOnce } from '../pages/useOnce';
import type { WebScaRequest } from './useConfirmScaWeb';

/** The bank's page. It closes at its last address, or as soon as the backend knows of the payment. */
export const ConfirmScaWebViewContainer = ({
  transactionId,
  paymentMethodResponse: page,
  shouldInvalidateUnpaidSession,
  checkForAuthorized,
}: WebScaRequest) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const leave = useLeave();
  const { currentData: transaction } = useGetTopUpScaTransactionQuery(Number(transactionId) || skipToken, {
    pollingInterval: TRANSACTION_POLL_MS,
  });

  const succeed = useOnce(() => {
    dispatch(setConfirmScaWebViewState(ConfirmScaWebViewState.PAYMENT_SUCCESS));
    if (checkForAuthorized) dispatch(api.util.invalidateTags([SessionApiTag.GetOngoingSessions]));
    if (shouldInvalidateUnpaidSession) dispatch(api.util.invalidateTags([SessionApiTag.GetUnpaidSession]));
    leave();
  });

  const isThrough =
    transaction?.status === PaymentTransactionStatusEnum.Finalized ||
    (checkForAuthorized && transaction?.status === PaymentTransactionStatusEnum.Authorized);
  useEffect(() => {
    if (isThrough) succeed();
  });

  if (!page?.redirectUrl) return null;
  return (
    <PaymentPage
      title={t('payment-transaction-sca:title')}
      source={{ address: page.redirectUrl }}
      onNavigation={(navigation) => isPaymentConfirmed(navigation, page) && succeed()}
    />
  );
};
