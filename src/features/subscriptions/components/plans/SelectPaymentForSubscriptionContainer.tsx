import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { Alert, SelectBox } from '@/design_system';
import { AddMethodOffer } from '@/features/payments/components/adding/AddMethodOffer';
import { useAddedMethod } from '@/features/payments/components/adding/useAddedMethod';
import { MethodBox } from '@/features/payments/components/methods/MethodBox';
import { MethodsPage } from '@/features/payments/components/methods/MethodsPage';
import {
  isSelectedPaymentMethodCard,
  isSelectedPaymentMethodSepa,
  ownMethods,
} from '@/features/payments/data/methods/paymentMethodRules';
import { useCanAddPaymentMethod } from '@/features/payments/data/methods/useCanAddPaymentMethod';
import { usePaymentMethodsWithDefault } from '@/features/payments/data/methods/usePaymentMethodsWithDefault';

import { getPaymentMethodSubscriptions } from '../../data/plans/planPayment';
import {
  selectSubscriptionPaymentMethod,
  setPaymentMethodForSubscription,
  type SubscriptionPaymentMethod,
} from '../../data/subscriptionsSlice';
import { SelectPaymentForSubscriptionTestID } from '../testIds';
import { useBillerName } from '../useBillerName';

/**
 * With external billing, the user chooses between the default method and the operator's bill. Without it, this page
 * opens after a failed payment, and any of the user's own methods may pay.
 */
export const SelectPaymentForSubscriptionContainer = ({
  isExternalBillingEnabled,
}: {
  isExternalBillingEnabled: boolean;
}) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const leave = useLeave();
  const biller = useBillerName();
  const stored = useAppSelector(selectSubscriptionPaymentMethod);
  const { canAddPaymentMethod } = useCanAddPaymentMethod();
  const { paymentMethods, defaultPaymentMethod } = usePaymentMethodsWithDefault();
  const offered = ownMethods(paymentMethods).filter(
    ({ id, methodType, bankTransferType }) =>
      (isSelectedPaymentMethodCard(methodType) || isSelectedPaymentMethodSepa(bankTransferType)) &&
      (!isExternalBillingEnabled || id === defaultPaymentMethod?.id),
  );
  const chosenId = isExternalBillingEnabled
    ? stored.paymentMethodId
    : getPaymentMethodSubscriptions(stored, paymentMethods)?.id;

  const store = (choice: SubscriptionPaymentMethod) => dispatch(setPaymentMethodForSubscription(choice));
  const choose = (choice: SubscriptionPaymentMethod) => {
    store(choice);
    leave();
  };
  useAddedMethod((id) => store({ paymentMethodId: id, isExternalBilling: false }));

  return (
    <MethodsPage>
      {isExternalBillingEnabled && stored.paymentMethodId !== undefined && (
        <Alert title={t('subscriptionPlans:activate_texts.has_payment_method')} />
      )}
      {offered.map((method) => (
        <MethodBox
          key={method.id}
          method={method}
          refusesExpired
          checked={method.id === chosenId}
          onPress={() => choose({ paymentMethodId: method.id, isExternalBilling: false })}
        />
      ))}
      {isExternalBillingEnabled && (
        <SelectBox
          icon="briefcase"
          title={biller}
          checked={stored.isExternalBilling}
          onPress={() => choose({ isExternalBilling: true })}
        />
      )}
      {offered.length === 0 && !isExternalBillingEnabled && (
        <Alert title={t('payment_methods:no-cards')} testID={SelectPaymentForSubscriptionTestID.NoMethods} />
      )}
      {(!isExternalBillingEnabled || offered.length === 0 || !canAddPaymentMethod) && (
        <AddMethodOffer testID={SelectPaymentForSubscriptionTestID.AddMethod} />
      )}
    </MethodsPage>
  );
};
