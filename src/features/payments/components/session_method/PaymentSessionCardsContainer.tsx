import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { Alert } from '@/design_system';

import {
  ownMethods,
  selectPaymentSessionMethodUsed,
  setPaymentSessionMethod,
  usePaymentMethodsWithDefault,
} from '../../data';
import { AddMethodButton } from '../adding/AddMethodButton';
import { MethodBox } from '../methods/MethodBox';
import { MethodsPage } from '../methods/MethodsPage';
import { useChooseMethod } from '../methods/useChooseMethod';

/** Which saved method pays from now on, after the balance has run out. */
export const PaymentSessionCardsContainer = () => {
  const { t } = useTranslation();
  const { paymentMethods, defaultPaymentMethod } = usePaymentMethodsWithDefault();
  const stored = useAppSelector(selectPaymentSessionMethodUsed);
  const choose = useChooseMethod(setPaymentSessionMethod);
  const methods = ownMethods(paymentMethods);
  const markedId = stored.isBalance ? defaultPaymentMethod?.id : stored.paymentId;

  return (
    <MethodsPage>
      {methods.length === 0 && <Alert type="info" title={t('payment_methods:no-cards')} />}
      {methods.map((method) => (
        <MethodBox
          key={method.id}
          method={method}
          checked={method.id === markedId}
          onPress={() => choose({ paymentId: method.id })}
        />
      ))}
      <AddMethodButton />
    </MethodsPage>
  );
};
