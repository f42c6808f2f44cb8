/*
 * Turns a chosen package, a payment and the answers about the terms into one dispatch of
 * `buyPackage`. The kind of payment picks the payload, and `steps` gives `buyPackage` the parts
 * that need the screen: the wallet's sheet, the bank forms and the price warning. Each kind closes
 * the confirmation at a moment of its own, so a new kind needs both a payload and a place that
 * calls `close`.
 */
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useRemoveScreen } from '@/app/routes/useRemoveScreen';
import { useAppDispatch } from '@/app/state/hooks';
import { BankTransferTypeEnum, type TopUpPackage, type TopUpPurchasePayload } from '@/backend_client';
import { prepareTermsFormForApi, type TermsFormValues } from '@/features/auth/data/terms/termsForm';
import { useOperator } from '@/features/operator_country/data/useOperator';
import { useVisit } from '@/shared/visit/useVisit';

import { paymentRoadOf } from '../../data/methods/paymentRoadOf';
import { BANK_TRANSFER, WALLET_TYPE } from '../../data/methods/waysToPay';
import { hasWalletPaid } from '../../data/processor/platformPayRules';
import { buyPackage, type PurchaseSteps } from '../../data/wallet/buyPackage';
import type { TopUpPayment } from '../../data/wallet/getTopUpPaymentMethod';
import { usePlatformPayConfirm } from '../platform_pay/usePlatformPayConfirm';
import { useTellNewPrice } from './useTellNewPrice';

/** Buys a package when the user presses "pay". `close` closes the confirmation and forgets the chosen method. */
export const useTopUpPurchase = (close: () => void) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const removeScreen = useRemoveScreen();
  const { operatorName = '' } = useOperator();
  const { platformPayNow } = usePlatformPayConfirm();
  const { act } = useVisit();

  const tellNewPrice = useTellNewPrice();

  // `isHere` is left out because it belongs to a single press and is added when the purchase is
  // dispatched.
  const steps: Omit<PurchaseSteps, 'isHere'> = {
    tellNewPrice,
    // The confirmation closes before the wallet is asked, so the two don't lie on top of each
    // other.
    askWallet: async (demand) => {
      close();
      const labelText = t('top-up-package:confirm_platform_pay_title', { operatorName });
      const errorText = t('top-up-package:purchase_top_up_failure');
      return hasWalletPaid(await platformPayNow({ ...demand, labelText, errorText }));
    },
    // Here the confirmation stays until the form reports success. A user who backs out of the form
    // therefore still finds it open.
    askAccount: (paymentReference) => {
      const onPaymentSuccess = () => {
        close();
        // Removes this screen below the form, which then closes itself.
        removeScreen();
      };
      navigation.navigate('PayWithSepaBankTransfer', { paymentReference, onPaymentSuccess });
    },
    // Only the package's id goes along, and the confirmation closes without waiting for an
    // outcome.
    chooseBank: (topUpPackageId) => {
      navigation.navigate('PayWithPseBankTransfer', { type: 'topup_package', topUpPackageId });
      close();
    },
  };

  return (offer: TopUpPackage, payment: TopUpPayment, answers: TermsFormValues): Promise<void> =>
    act(async ({ isHere }) => {
      // `satisfies` checks every payload but keeps the four keys, so `means[road]` stays typed.
      // All four are built on each press and one is used. Only a saved method carries the terms,
      // and with no answers `terms` is `undefined`, not an empty list.
      const means = {
        wallet: { paymentMethodId: 'wallet', walletType: WALLET_TYPE },
        pse: { paymentMethodId: BANK_TRANSFER, bankTransferType: BankTransferTypeEnum.Pse },
        sepa: { paymentMethodId: BANK_TRANSFER, bankTransferType: BankTransferTypeEnum.Sepa },
        saved: {
          paymentMethodId: Number(payment.paymentId),
          terms: Object.keys(answers).length > 0 ? prepareTermsFormForApi(answers) : undefined,
        },
      } satisfies Record<string, Omit<TopUpPurchasePayload, 'enableAutoTopUp'>>;
      const road = paymentRoadOf(payment);
      if (!road) return;
      const stage = await dispatch(buyPackage(offer, { ...means[road], enableAutoTopUp: false }, { ...steps, isHere }));
      // The other kinds have closed the confirmation in their steps. With a saved method it closes
      // only if `buyPackage` returns a stage; otherwise it stays open for another try.
      if (stage && road === 'saved') close();
    });
};
