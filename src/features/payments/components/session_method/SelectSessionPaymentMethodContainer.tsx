import { useTranslation } from '@/app/localisation/useTranslation';
import { SelectBox } from '@/design_system';

import {
  type PaymentMethodChoice,
  PaymentStoreTypes,
  setPaymentDebtMethod,
  setPaymentSessionMethod,
  setRfIdPaymentMethod,
} from '../../data/paymentSlice';
import { PlatformPayPaymentContext } from '../../data/processor/platformPayRules';
import { AddMethodOffer } from '../adding/AddMethodOffer';
import { MethodBox } from '../methods/MethodBox';
import { MethodsPage } from '../methods/MethodsPage';
import { TransferBoxes } from '../methods/TransferBoxes';
import { useChooseMethod } from '../methods/useChooseMethod';
import { PayButton, PlatformPayButtonTypes } from '../platform_pay/PayButton';
import { useIsPlatformPaySupported } from '../platform_pay/useIsPlatformPaySupported';
import { type SessionMethodOptions, useSessionPaymentMethod } from './useSessionPaymentMethod';

interface Props extends SessionMethodOptions {
  skipSepaNonTokenized?: boolean;
}

/** Chooses how the next session is paid; with `type` an RFID card's sessions, with `debt` one debt. */
export const SelectSessionPaymentMethodContainer = ({ skipSepaNonTokenized, ...asked }: Props) => {
  const { t } = useTranslation();
  const { isCrossOperator, type, debt } = asked;
  const current = useSessionPaymentMethod(asked);
  const hasWallet = useIsPlatformPaySupported(PlatformPayPaymentContext.Session);
  const choose = useChooseMethod((choice: PaymentMethodChoice) => {
    if (debt) return setPaymentDebtMethod({ sessionId: debt.sessionId, choice });
    return type === PaymentStoreTypes.RFID ? setRfIdPaymentMethod(choice) : setPaymentSessionMethod(choice);
  });

  return (
    <MethodsPage>
      {current.offeredMethods.map((method) => (
        <MethodBox
          key={method.id}
          method={method}
          checked={!current.isPse && method.id === current.paymentId}
          onPress={() => choose({ paymentId: method.id })}
        />
      ))}
      {current.isBalanceOffered && (
        <SelectBox
          icon="coins"
          title={`${t('wallet:balance-label')} ${current.formattedBalanceAmount}`}
          numberOfLines={2}
          checked={current.isBalance}
          onPress={() => choose({ isBalance: true })}
        />
      )}
      {!isCrossOperator && <TransferBoxes chosen={current} skipSepa={skipSepaNonTokenized} onChoose={choose} />}
      {hasWallet && !isCrossOperator && (
        <PayButton buttonType={PlatformPayButtonTypes.Pay} onPress={() => choose({ isPlatformPay: true })} />
      )}
      <AddMethodOffer />
    </MethodsPage>
  );
};
