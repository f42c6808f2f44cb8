import { api } from '@/app/cache/api';
import { TopUpApiTag } from '@/app/cache/tags';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useLeave } from '@/app/routes/useLeave';
import { useRemoveScreen } from '@/app/routes/useRemoveScreen';
import { useAppDispatch } from '@/app/state/hooks';
import type { RootState } from '@/app/state/RootState';
import { BankTransferTypeEnum, type TopUpPackage, type TopUpPurchasePayload } from '@/backend_client';
import { useToast } from '@/design_system';
import { prepareTermsFormForApi, type TermsFormValues } from '@/features/auth/data/terms/termsForm';
import { useOperator } from '@/features/operator_country/data/useOperator';
import { useVisit, type Visit } from '@/shared/visit/useVisit';

import { lookBeforePaying } from '../../data/lookBeforePaying';
import { paymentRoadOf } from '../../data/methods/paymentRoadOf';
import { BANK_TRANSFER, WALLET_TYPE } from '../../data/methods/waysToPay';
import { RECENT_MS } from '../../data/paymentNotes';
import { forgetDebit, hasBeenDebited, noteDebit } from '../../data/processor/debits';
import { hasWalletPaid } from '../../data/processor/platformPayRules';
import { buyPackage } from '../../data/wallet/buyPackage';
import type { TopUpPayment } from '../../data/wallet/getTopUpPaymentMethod';
import { packageOf, TOPPING_UP, WALLET_TAGS } from '../../data/wallet/TopUpEndpoints';
import { usePlatformPayConfirm } from '../platform_pay/usePlatformPayConfirm';
import { usePackageAmounts } from './usePackageAmounts';
import { usePurchaseFailure } from './usePurchaseFailure';
import type { TopUpSca } from './useTopUpScaModalActions';

interface Surroundings {
  sca: TopUpSca;
  /** Closes the confirmation and forgets the chosen method. */
  close: () => void;
  /** After a saved method has paid. */
  onBought: () => void;
}

const debitOf = (id: TopUpPackage['id']) => `${TOPPING_UP} ${id}`;
const walletPaymentOf = (id: TopUpPackage['id']) => `${debitOf(id)} by wallet`;

/** Buys a package by the road that its method takes. */
export const useTopUpPurchase = ({ sca, close, onBought }: Surroundings) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const leave = useLeave();
  const removeScreen = useRemoveScreen();
  const tellFailure = usePurchaseFailure();
  const { showSuccessToast } = useToast();
  const { operatorName = '' } = useOperator();
  const { platformPayNow } = usePlatformPayConfirm();
  const { act, isActing } = useVisit(TOPPING_UP);
  const amountsOf = usePackageAmounts();

  const buy = (id: TopUpPackage['id'], payload: Omit<TopUpPurchasePayload, 'enableAutoTopUp'>) =>
    dispatch(buyPackage(id, { ...payload, enableAutoTopUp: false }));

  const byWallet = async (id: TopUpPackage['id'], visit: Visit) => {
    const outcome = await buy(id, { paymentMethodId: 'wallet', walletType: WALLET_TYPE });
    if (outcome.kind === 'bought' || outcome.kind === 'dropped') return;
    if (outcome.kind === 'failed' || !outcome.wallet) return tellFailure();
    close();
    if (!visit.isHere()) return tellFailure();
    noteDebit(walletPaymentOf(id), outcome.wallet.paymentIntentSecret);
    const result = await platformPayNow({
      ...outcome.wallet,
      labelText: t('top-up-package:confirm_platform_pay_title', { operatorName }),
      errorText: t('top-up-package:purchase_top_up_failure'),
    });
    forgetDebit(walletPaymentOf(id));
    if (!hasWalletPaid(result)) return;
    dispatch(api.util.invalidateTags(WALLET_TAGS));
    leave();
  };

  const byPse = (topUpPackageId: TopUpPackage['id'], visit: Visit) => {
    if (!visit.isHere()) return tellFailure();
    navigation.navigate('PayWithPseBankTransfer', { type: 'topup_package', topUpPackageId });
    close();
  };

  const bySepa = async (id: TopUpPackage['id'], visit: Visit) => {
    const outcome = await buy(id, { paymentMethodId: BANK_TRANSFER, bankTransferType: BankTransferTypeEnum.Sepa });
    if (outcome.kind === 'dropped') return;
    if (outcome.kind !== 'bought') return tellFailure();
    const { paymentReference } = outcome;
    if (!paymentReference) return;
    if (!visit.isHere()) return tellFailure();
    noteDebit(debitOf(id), paymentReference);
    const onPaymentSuccess = () => {
      forgetDebit(debitOf(id));
      close();
      // The form lies over it, and then closes itself.
      removeScreen();
    };
    navigation.navigate('PayWithSepaBankTransfer', { paymentReference, onPaymentSuccess });
  };

  const bySavedMethod = async (
    id: TopUpPackage['id'],
    paymentMethodId: number,
    answers: TermsFormValues,
    visit: Visit,
  ) => {
    const terms = Object.keys(answers).length > 0 ? prepareTermsFormForApi(answers) : undefined;
    await sca.follow(await buy(id, { paymentMethodId, terms }), { visit, close, onBought });
  };

  const purchase = async (
    chosen: TopUpPackage,
    payment: TopUpPayment,
    answers: TermsFormValues,
    visit: Visit,
  ): Promise<void> => {
    const { id } = chosen;
    const roads = {
      wallet: () => byWallet(id, visit),
      pse: () => byPse(id, visit),
      sepa: () => bySepa(id, visit),
      saved: () => bySavedMethod(id, Number(payment.paymentId), answers, visit),
    };
    if (await hasBeenDebited(debitOf(id), RECENT_MS)) {
      showSuccessToast(t('bank-transfer:sepa.success'));
      close();
      return leave();
    }
    if (await hasBeenDebited(walletPaymentOf(id), RECENT_MS)) {
      dispatch(api.util.invalidateTags(WALLET_TAGS));
      showSuccessToast(t('top-up-package:top-up-purchase-success_message', { price: amountsOf(chosen).total }));
      close();
      return leave();
    }
    const offer = (state: RootState) => packageOf(state, id);
    const { paymentId } = payment;
    const verdict = await dispatch(lookBeforePaying({ offer, paymentId, read: [TopUpApiTag.GetTopUpPackages] }));
    // After a change the confirmation shows it by now.
    if (verdict === 'unread' || (verdict === 'changed' && !visit.isHere())) return tellFailure();
    if (verdict !== 'same') return;
    const road = paymentRoadOf(payment);
    if (road) await roads[road]();
  };
  return {
    isPaying: isActing,
    purchase: async (chosen: TopUpPackage, payment: TopUpPayment, answers: TermsFormValues) =>
      act((visit) => purchase(chosen, payment, answers, visit).catch(() => tellFailure())),
  };
};
