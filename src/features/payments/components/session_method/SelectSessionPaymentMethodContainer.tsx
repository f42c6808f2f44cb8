import { useTranslation } from '@/app/localisation/useTranslation';
import type { EvseId } from '@/backend_client';
import { SelectBox } from '@/design_system';
import { useSettings } from '@/features/account/data';

import {
  PaymentStoreTypes,
  PlatformPayPaymentContext,
  setPaymentSessionMethod,
  setRfIdPaymentMethod,
  usePaymentMethodAllowed,
} from '../../data';
import { methodsForSession } from '../../data/methods/methodsForSession';
import { AddMethodOffer } from '../adding/AddMethodOffer';
import { MethodBox } from '../methods/MethodBox';
import { MethodsPage } from '../methods/MethodsPage';
import { TransferBoxes } from '../methods/TransferBoxes';
import { useChooseMethod } from '../methods/useChooseMethod';
import { PayButton, PlatformPayButtonTypes } from '../platform_pay/PayButton';
import { useIsPlatformPaySupported } from '../platform_pay/useIsPlatformPaySupported';
import { useSessionPaymentMethod } from './useSessionPaymentMethod';

interface Props {
  skipBalance?: boolean;
  skipSepaNonTokenized?: boolean;
  corporateId?: number | null;
  type?: PaymentStoreTypes;
  /** Some methods pay at certain EVSEs only. */
  evseId?: EvseId;
  isCrossOperator?: boolean;
}

/** How the next session is paid or, with `type`, those of an RFID card. */
export const SelectSessionPaymentMethodContainer = ({ evseId, skipSepaNonTokenized, ...asked }: Props) => {
  const { t } = useTranslation();
  const { features } = useSettings();
  const { skipBalance, isCrossOperator, type } = asked;
  const current = useSessionPaymentMethod(asked);
  const hasWallet = useIsPlatformPaySupported(PlatformPayPaymentContext.Session);
  const choose = useChooseMethod(type === PaymentStoreTypes.RFID ? setRfIdPaymentMethod : setPaymentSessionMethod);
  const methods = methodsForSession(current.paymentMethods, {
    isCrossOperator,
    evseId,
    areSavedMethodsAllowed: usePaymentMethodAllowed(),
    areSubscriptionsEnabled: Boolean(features?.subscriptions?.isEnabled),
  });

  return (
    <MethodsPage>
      {methods.map((method) => (
        <MethodBox
          key={method.id}
          method={method}
          checked={!current.isPse && method.id === current.paymentId}
          onPress={() => choose({ paymentId: method.id })}
        />
      ))}
      {!skipBalance && !isCrossOperator && Boolean(features?.payments?.isBalanceEnabled) && (
        <SelectBox
          icon="coins"
          title={`${t('wallet:balance-label')} ${current.formattedBalanceAmount}`}
          numberOfLines={2}
          checked={current.isBalance}
          onPress={() => choose({ isBalance: true })}
        />
      )}
      <TransferBoxes chosen={current} skipSepa={skipSepaNonTokenized || isCrossOperator} onChoose={choose} />
      {hasWallet && !isCrossOperator && (
        <PayButton buttonType={PlatformPayButtonTypes.Pay} onPress={() => choose({ isPlatformPay: true })} />
      )}
      <AddMethodOffer />
    </MethodsPage>
  );
};
