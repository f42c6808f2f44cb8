import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { Alert } from '@/design_system';

import { ownMethods } from '../../data/methods/paymentMethodRules';
import { setPaymentSessionMethod } from '../../data/paymentSlice';
import { AddMethodButton } from '../adding/AddMethodButton';
import { useAddedMethod } from '../adding/useAddedMethod';
import { MethodBox } from '../methods/MethodBox';
import { MethodsPage } from '../methods/MethodsPage';
import { useChooseMethod } from '../methods/useChooseMethod';
import { useSessionPaymentMethod } from './useSessionPaymentMethod';

/** The choice of a saved method that pays once the balance has run out. */
export const PaymentSessionCardsContainer = () => {
  const { t } = useTranslation();
  const { paymentMethods, paymentId } = useSessionPaymentMethod({ skipBalance: true });
  const choose = useChooseMethod(setPaymentSessionMethod);
  const methods = ownMethods(paymentMethods);
  const dispatch = useAppDispatch();
  useAddedMethod((id) => dispatch(setPaymentSessionMethod({ paymentId: id })));

  return (
    <MethodsPage>
      {methods.length === 0 && <Alert type="info" title={t('payment_methods:no-cards')} />}
      {methods.map((method) => (
        <MethodBox
          key={method.id}
          method={method}
          refusesExpired
          checked={method.id === paymentId}
          onPress={() => choose({ paymentId: method.id })}
        />
      ))}
      <AddMethodButton />
    </MethodsPage>
  );
};
