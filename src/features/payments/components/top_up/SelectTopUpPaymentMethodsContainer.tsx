import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';

import { ownMethods } from '../../data/methods/paymentMethodRules';
import { usePaymentMethods } from '../../data/methods/usePaymentMethods';
import { selectPaymentTopUpMethodUsed, setPaymentTopUpMethod } from '../../data/paymentSlice';
import { PlatformPayPaymentContext } from '../../data/processor/platformPayRules';
import { AddMethodOffer } from '../adding/AddMethodOffer';
import { MethodBox } from '../methods/MethodBox';
import { MethodsPage } from '../methods/MethodsPage';
import { TransferBoxes } from '../methods/TransferBoxes';
import { useChooseMethod } from '../methods/useChooseMethod';
import { PayButton, PlatformPayButtonTypes } from '../platform_pay/PayButton';
import { useIsPlatformPaySupported } from '../platform_pay/useIsPlatformPaySupported';

/** The choice of a method for the next top-up. */
export const SelectTopUpPaymentMethodsContainer = () => {
  const { t } = useTranslation();
  const { paymentMethods } = usePaymentMethods();
  const stored = useAppSelector(selectPaymentTopUpMethodUsed);
  const hasWallet = useIsPlatformPaySupported(PlatformPayPaymentContext.TopUp);
  const choose = useChooseMethod(setPaymentTopUpMethod);

  return (
    <MethodsPage>
      {ownMethods(paymentMethods).map((method) => (
        <MethodBox
          key={method.id}
          method={method}
          refusesExpired
          checked={stored ? method.id === stored.paymentId : method.default}
          onPress={() => choose({ paymentId: method.id })}
        />
      ))}
      <TransferBoxes chosen={stored} onChoose={choose} />
      {hasWallet && (
        <PayButton buttonType={PlatformPayButtonTypes.TopUp} onPress={() => choose({ isPlatformPay: true })} />
      )}
      <AddMethodOffer label={t('wallet:add-payment-method-button')} />
    </MethodsPage>
  );
};
