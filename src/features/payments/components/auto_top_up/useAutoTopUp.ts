import { useState } from 'react';

import { OVERTAKEN } from '@/app/cache/runningChanges';
import { TopUpApiTag } from '@/app/cache/tags';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import type { RootState } from '@/app/state/RootState';
import type { TopUpPackage, TopUpStatus } from '@/backend_client';
import { useToast } from '@/design_system';
import { useUserBalance } from '@/shared/operator_formats/useUserBalance';
import { useVisit } from '@/shared/visit/useVisit';

import { lookBeforePaying } from '../../data/lookBeforePaying';
import { usePaymentMethodsWithDefault } from '../../data/methods/usePaymentMethodsWithDefault';
import { buyPackage, outcomeOfRefusal, type PurchaseOutcome } from '../../data/wallet/buyPackage';
import { packageOf, useCreateAutoTopUpMutation, useDisableAutoTopUpMutation } from '../../data/wallet/TopUpEndpoints';
import { isBalanceInsufficient } from '../../data/wallet/walletRules';
import { usePurchaseFailure } from '../top_up/usePurchaseFailure';
import type { TopUpSca } from '../top_up/useTopUpScaModalActions';
import { useVerifiedChoice } from '../top_up/useVerifiedChoice';

/** The switch and the package of the automatic top-up. Until the user touches them, they show what the backend has. */
export const useAutoTopUp = (status: TopUpStatus | undefined, sca: TopUpSca) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const leave = useLeave();
  const { showErrorToast } = useToast();
  const tellFailure = usePurchaseFailure();
  const { defaultPaymentMethod } = usePaymentMethodsWithDefault();
  const [create] = useCreateAutoTopUpMutation();
  const [disable, { isLoading: isDisabling }] = useDisableAutoTopUpMutation();
  const { act, isActing: isSending } = useVisit('automatic top-up');
  const [switched, setSwitched] = useState<boolean>();
  const [picked, setCandidate] = useState<TopUpPackage>();
  const candidate = useAppSelector((state) => picked && (packageOf(state, picked.id) ?? picked));
  const [isConfirming, setIsConfirming] = useState(false);

  const recorded = status?.autoTopUpEnabled && !isDisabling ? status.autoTopUpPackage : undefined;
  const selected = isConfirming || sca.scaTransaction ? candidate : recorded;
  const buysAtOnce = isBalanceInsufficient(useUserBalance()?.amount, status?.autoTopUpThreshHold);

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

  const send = async ({ id }: TopUpPackage, paymentMethodId: number): Promise<PurchaseOutcome> => {
    if (buysAtOnce) return dispatch(buyPackage(id, { paymentMethodId, enableAutoTopUp: true }));
    const { error } = await create(id);
    return error ? outcomeOfRefusal(error) : { kind: 'bought' };
  };

  const close = () => setIsConfirming(false);
  const confirm = () =>
    act(async (visit) => {
      if (!candidate || !defaultPaymentMethod) return;
      const offer = (state: RootState) => packageOf(state, candidate.id);
      const { id: paymentId } = defaultPaymentMethod;
      const verdict = await dispatch(lookBeforePaying({ offer, paymentId, read: [TopUpApiTag.GetTopUpPackages] }));
      // After a change the confirmation shows it by now.
      if (verdict === 'unread' || (verdict === 'changed' && !visit.isHere())) tellFailure();
      if (verdict !== 'same') return;
      await sca.follow(await send(candidate, defaultPaymentMethod.id), { visit, close, onBought: leave });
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
