import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { type BankListEntry, BankTransferTypeEnum, type SessionId, type TopUpPackage } from '@/backend_client';
import { useToast } from '@/design_system';
import { completeTransfer } from '@/features/active_session/data/paying/usersPart';
import { useCreateSessionPayMutation } from '@/features/active_session/data/SessionEndpoints';
import { PaymentPage } from '@/features/payments/components/pages/PaymentPage';
import { useLeave } from '@/app/routes/useLeave';
import { useOnce } from '@/features/payments/components/pages/useOnce';
import { useGetProfileBankListQuery } from '@/features/payments/data/methods/PaymentsEndpoints';
import { BANK_TRANSFER } from '@/features/payments/data/methods/waysToPay';
import { isAtAddress } from '@/features/payments/data/processor/successAddresses';
import { purchaseRecord } from '@/features/payments/data/wallet/purchaseRecord';
import { useCreateTopUpPurchaseMutation } from '@/features/payments/data/wallet/TopUpEndpoints';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';

import { BankTransferPaymentTarget } from '../../data/paying/BankTransferPaymentTarget';
import { BankList } from './BankList';

type Target =
  | { type: typeof BankTransferPaymentTarget.Session; sessionId: SessionId }
  | { type: typeof BankTransferPaymentTarget.TopUpPackage; topUpPackageId: TopUpPackage['id'] };

/** The user chooses their bank and pays on its page. The money comes later: nothing here waits for it. */
export const PayWithPseBankTransferContainer = (target: Target) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const leave = useLeave();
  const { showSuccessToast, showErrorToast } = useToast();
  const { data: banks = [], isLoading, isError, refetch } = useGetProfileBankListQuery();
  const [createSessionPay] = useCreateSessionPayMutation();
  const [createTopUpPurchase] = useCreateTopUpPurchaseMutation();
  const oneAtATime = useOneAtATime();
  const [busyId, setBusyId] = useState<BankListEntry['id']>();
  const [page, setPage] = useState<{ address: string; successUrl?: string }>();
  const finish = useOnce(() => {
    if (target.type === BankTransferPaymentTarget.Session) dispatch(completeTransfer(target.sessionId));
    // They know of this one: its credit doesn't pass for that of the next.
    else dispatch(purchaseRecord.loseTrace());
    showSuccessToast(t('bank-transfer:bank-screen.processing-transfer-message'));
    leave();
  });

  const choose = async (bankId: BankListEntry['id']) => {
    const payload = {
      paymentMethodId: BANK_TRANSFER,
      bankTransferType: BankTransferTypeEnum.Pse,
      bankId,
      enableAutoTopUp: true,
    } as const;
    setBusyId(bankId);
    const { data } = await (target.type === BankTransferPaymentTarget.Session
      ? createSessionPay({ sessionId: target.sessionId, payload })
      : createTopUpPurchase({ topUpId: target.topUpPackageId, payload }));
    setBusyId(undefined);
    if (data?.paymentRedirectUrl) setPage({ address: data.paymentRedirectUrl, successUrl: data.paymentSuccessUrl });
    else
      showErrorToast(
        t(data ? 'bank-transfer:bank-screen.error-from-bank' : 'bank-transfer:bank-list.error-selecting-bank'),
      );
  };

  if (page) {
    return (
      <PaymentPage
        source={{ address: page.address }}
        title={t('addPaymentMethod:bankTransfer')}
        isNestedScrollable
        onNavigation={({ url }) => {
          if (isAtAddress(url, page.successUrl)) finish();
        }}
      />
    );
  }
  return (
    <ScreenContainerView showLoading={isLoading} errorComponent={{ show: isError, onErrorRetry: () => void refetch() }}>
      <BankList banks={banks} busyId={busyId} onChoose={(id) => void oneAtATime(() => choose(id))} />
    </ScreenContainerView>
  );
};
