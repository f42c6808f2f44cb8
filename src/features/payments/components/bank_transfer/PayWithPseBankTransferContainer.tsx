/*
 * Takes the user from a list of banks to the chosen bank's page, to pay for either a session or a
 * top-up package. Each try first settles an earlier payment, then requests a new one, notes it,
 * and only then opens the page. The note comes first so that a payment is still known if the user
 * never returns from the bank. The two targets share these steps but keep their notes in different
 * places: `openPayments` for sessions, the purchase record for packages.
 */
import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import { useAppDispatch } from '@/app/state/hooks';
import { userStay } from '@/app/state/userStay';
import { type BankListEntry, BankTransferTypeEnum, type SessionId, type TopUpPackage } from '@/backend_client';
import { useToast } from '@/design_system';
import { completeTransfer } from '@/features/active_session/data/paying/completePayment';
import { useCreateSessionPayMutation } from '@/features/active_session/data/SessionEndpoints';
import { payingOf } from '@/features/session_summary/data/paying/payingRules';
import { settleEarlier } from '@/features/session_summary/data/paying/settleEarlier';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';
import { useVisit } from '@/shared/visit/useVisit';

import { BankTransferPaymentTarget } from '../../data/methods/BankTransferPaymentTarget';
import { useGetProfileBankListQuery } from '../../data/methods/PaymentsEndpoints';
import { BANK_TRANSFER } from '../../data/methods/waysToPay';
import { noteTransfer } from '../../data/wallet/buyPackage';
import { openPayments } from '../../data/wallet/openPayments';
import { purchaseRecord } from '../../data/wallet/purchaseRecord';
import { settleLatest } from '../../data/wallet/settlePurchase';
import { useCreateTopUpPurchaseMutation } from '../../data/wallet/TopUpEndpoints';
import { useAskBank } from '../authentication/useAskBank';
import { BankList } from './BankList';

/**
 * `type` tells which id is present, so the code below must check it before reading either.
 */
type Target =
  | { type: typeof BankTransferPaymentTarget.Session; sessionId: SessionId }
  | { type: typeof BankTransferPaymentTarget.TopUpPackage; topUpPackageId: TopUpPackage['id'] };

/** The user chooses their bank and pays on its page. The money arrives later, and nothing here waits for it. */
export const PayWithPseBankTransferContainer = (target: Target) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const leave = useLeave();
  const { showSuccessToast, showErrorToast } = useToast();
  const { data: banks = [], isLoading, isError, refetch } = useGetProfileBankListQuery();
  const [createSessionPay] = useCreateSessionPayMutation();
  const [createTopUpPurchase] = useCreateTopUpPurchaseMutation();
  const { act } = useVisit();
  const { askBank } = useAskBank();
  const [busyId, setBusyId] = useState<BankListEntry['id']>();

  const choose = (bankId: BankListEntry['id']) =>
    act(async ({ isHere }) => {
      const payload = {
        paymentMethodId: BANK_TRANSFER,
        bankTransferType: BankTransferTypeEnum.Pse,
        bankId,
        enableAutoTopUp: true,
      } as const;
      // Set before the first wait, so the list is locked through the settling as well as the
      // request.
      setBusyId(bankId);
      const isSession = target.type === BankTransferPaymentTarget.Session;
      // The browser's Forward button may lead back here after a payment, so an earlier one is settled first.
      if (isSession) {
        // No result means that nothing stands in the way. Otherwise the page closes, with the
        // reason if the earlier payment is unpaid.
        const earlier = await dispatch(settleEarlier(target.sessionId, t));
        if (earlier && !earlier.isPaid) showErrorToast(earlier.reason);
        if (earlier) return leave();
      } else if ((await dispatch(settleLatest())) !== 'over') return leave();
      const { data } = await (isSession
        ? createSessionPay({ sessionId: target.sessionId, payload })
        : createTopUpPurchase({ topUpId: target.topUpPackageId, payload }));
      const { paymentRedirectUrl: redirectUrl, paymentSuccessUrl: successUrl } = data ?? {};
      // A session is noted further down, so it passes here. A package must be noted now, and only
      // once there is a page to open.
      const isNoted = isSession || (redirectUrl && (await dispatch(noteTransfer(target.topUpPackageId))));
      // The bank's page isn't opened without an address, without a note, or after the user has
      // left. The list is unlocked for another try. The bank is blamed only if the backend
      // answered without an address; a failed request gets the general message.
      if (!redirectUrl || !isNoted || !isHere()) {
        setBusyId(undefined);
        const isBanksFault = data && !redirectUrl;
        return showErrorToast(
          t(`bank-transfer:${isBanksFault ? 'bank-screen.error-from-bank' : 'bank-list.error-selecting-bank'}`),
        );
      }
      // Does nothing for a package, which `noteTransfer` has already recorded.
      const noteSession = userStay.forThisUser(() => {
        if (isSession) dispatch(openPayments.keep(payingOf(target.sessionId), { isAtTheirBank: true }));
      });
      noteSession();
      const isPaid = await askBank({ scaMeta: { redirectUrl, successUrl, waitForSuccessUrl: true } });
      // Noted again with the present time: for a while from now, another try waits for the bank's yes to this payment.
      noteSession();
      // The purchase record is told of either answer, while a session is completed only on a yes.
      if (!isSession) dispatch(purchaseRecord.leaveBank(isPaid));
      else if (isPaid) dispatch(completeTransfer(target.sessionId));
      if (isPaid) showSuccessToast(t('bank-transfer:bank-screen.processing-transfer-message'));
      // Closes the list too: a user who has paid, and then left the bank's page early, would pay a second time there.
      leave();
    });

  // Until the banks are read the list is empty, and the loader stands in for it.
  return (
    <ScreenContainerView showLoading={isLoading} errorComponent={{ show: isError, onErrorRetry: () => void refetch() }}>
      <BankList banks={banks} busyId={busyId} onChoose={(id) => void choose(id)} />
    </ScreenContainerView>
  );
};
