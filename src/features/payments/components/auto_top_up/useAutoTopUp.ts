/*
 * Holds the user's unsaved choice over the state that the backend reports, and carries out the
 * switching on and off. A chosen package opens the confirmation; `confirm` then either buys it at
 * once or, with enough balance, goes through `beginLater`, which only switches the top-up on.
 * Either way may lead to a payment the bank has to confirm, which is tracked through `sca`.
 */
import { useState } from 'react';

import { answerOf } from '@/app/cache/answerOf';
import { OVERTAKEN } from '@/app/cache/runningChanges';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import type { ErrorBody, TopUpPackage, TopUpStatus } from '@/backend_client';
import { useToast } from '@/design_system';
import { useUserBalance } from '@/shared/operator_formats/useUserBalance';
import { useVisit, type Visit } from '@/shared/visit/useVisit';

import { usePaymentMethodsWithDefault } from '../../data/methods/usePaymentMethodsWithDefault';
import { buyPackage, lookAtPackage } from '../../data/wallet/buyPackage';
import { cancelPayment } from '../../data/wallet/cancelPurchase';
import { offerPayment } from '../../data/wallet/confirmPurchase';
import { packageOf, useCreateAutoTopUpMutation, useDisableAutoTopUpMutation } from '../../data/wallet/TopUpEndpoints';
import { isBalanceInsufficient } from '../../data/wallet/walletRules';
import { usePurchaseEnd } from '../top_up/usePurchaseEnd';
import { usePurchaseFailure } from '../top_up/usePurchaseFailure';
import type { TopUpSca } from '../top_up/useTopUpScaModalActions';
import { useTellNewPrice } from '../top_up/useTellNewPrice';
import { useVerifiedChoice } from '../top_up/useVerifiedChoice';

/** The switch and the package of the automatic top-up. They show the backend's state until the user changes them. */
export const useAutoTopUp = (status: TopUpStatus | undefined, sca: TopUpSca) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const leave = useLeave();
  // Leaves the page only for purchases marked as automatic; a record without the mark counts as an
  // ordinary one.
  usePurchaseEnd(leave, ({ isAutomatic = false }) => isAutomatic);
  const { showErrorToast } = useToast();
  const tellFailure = usePurchaseFailure();
  const tellNewPrice = useTellNewPrice();
  const { defaultPaymentMethod } = usePaymentMethodsWithDefault();
  const [create] = useCreateAutoTopUpMutation();
  const [disable, { isLoading: isDisabling }] = useDisableAutoTopUpMutation();
  const { act, isActing: isSending } = useVisit('automatic top-up');
  // Undefined means that the user hasn't touched the switch, so the backend's state shows.
  const [switched, setSwitched] = useState<boolean>();
  const [picked, setCandidate] = useState<TopUpPackage>();
  // Reads the package from the store again by its id, so that a changed price shows in the open
  // confirmation. The picked copy serves when the store no longer has it.
  const candidate = useAppSelector((state) => picked && (packageOf(state, picked.id) ?? picked));
  const [isConfirming, setIsConfirming] = useState(false);

  // Dropped as soon as switching off starts, so the old package isn't shown as selected meanwhile.
  const recorded = status?.autoTopUpEnabled && !isDisabling ? status.autoTopUpPackage : undefined;
  // The candidate counts only while it is being confirmed or paid. After a cancelled confirmation
  // the recorded package is selected again.
  const selected = isConfirming || sca.scaTransaction ? candidate : recorded;
  const buysAtOnce = isBalanceInsufficient(useUserBalance()?.amount, status?.autoTopUpThreshHold);

  // Switching on sends nothing, as a package must be chosen first. Switching off is sent at once,
  // and a failure returns the switch to the backend's state, unless the request was overtaken or
  // cancelled.
  const toggle = async (isOn: boolean) => {
    setSwitched(isOn);
    if (isOn) return;
    const { error } = await disable();
    if (!error || error.code === OVERTAKEN.code || error.code === 'ERR_CANCELED') return;
    showErrorToast(t('generic-errors:message'));
    setSwitched(undefined);
  };

  const choose = useVerifiedChoice((chosen) => {
    if (chosen.id === selected?.id) return;
    setCandidate(chosen);
    setIsConfirming(true);
  });

  const close = () => setIsConfirming(false);

  /** Switches the automatic top-up on without buying anything now. */
  const beginLater = async (offer: TopUpPackage, { isHere }: Visit) => {
    const { id } = offer;
    const verdict = await dispatch(lookAtPackage(offer));
    if (verdict === 'left') return;
    // The confirmation stays open on this path, as nothing has been switched on.
    if (verdict !== 'same') return verdict !== 'unread' && isHere() ? tellNewPrice(id) : tellFailure();
    const { error } = await create(id);
    // A refusal may carry a transaction: the bank must then confirm before the top-up is on.
    const { transactionId }: ErrorBody = answerOf(error).body;
    const bought = { topUpId: id, isAutomatic: true };
    let isDone = !error;
    if (transactionId && !(await dispatch(offerPayment(transactionId, isHere, bought)))) {
      // The user has left, so the payment is cancelled. The bank may have said yes before that.
      isDone = (await dispatch(cancelPayment(transactionId))) === 'bought';
      if (!isDone) return tellFailure();
    }
    // With a transaction on offer, `isDone` is still false and no failure is told: the
    // confirmation just closes and the bank's step takes over. If the offer failed but the
    // cancelling found 'bought', it is true and the page is left.
    if (isDone) leave();
    else if (!transactionId && error?.code !== 'ERR_CANCELED') tellFailure();
    close();
  };

  const confirm = () =>
    act(async (visit) => {
      // The page below tells that a method is missing: the last one may have been deleted on another device meanwhile.
      if (!candidate || !defaultPaymentMethod) return close();
      const { id: paymentMethodId } = defaultPaymentMethod;
      if (!buysAtOnce) return beginLater(candidate, visit);
      const payload = { paymentMethodId, enableAutoTopUp: true };
      const steps = { ...visit, tellNewPrice, beginLater: () => beginLater(candidate, visit) };
      // A purchase that didn't go through leaves the confirmation open for another try.
      if (await dispatch(buyPackage(candidate, payload, steps))) close();
    });

  return {
    isOn: switched ?? Boolean(recorded),
    selected,
    isConfirming,
    isSending,
    buysAtOnce,
    toggle,
    choose,
    confirm,
    close,
  };
};
