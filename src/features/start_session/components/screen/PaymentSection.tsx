import type { Ref } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { BankTransferTypeEnum } from '@/backend_client';
import { Alert, Item } from '@/design_system';
import { PaymentMethodRow } from '@/features/payments/components/session_method/PaymentMethodRow';
import type { useSessionPaymentMethod } from '@/features/payments/components/session_method/useSessionPaymentMethod';
import { isSelectedPaymentMethodCard } from '@/features/payments/data/methods/paymentMethodRules';
import { ChevronLink } from '@/shared/chevron/ChevronLink';

interface Props {
  isCrossOperator: boolean;
  method: ReturnType<typeof useSessionPaymentMethod>;
  mayChange: boolean;
  rowRef: Ref<View>;
  onChange: () => void;
}

/** The method that will pay the session. */
export const PaymentSection = ({ isCrossOperator, method, mayChange, rowRef, onChange }: Props) => {
  const { t } = useTranslation();
  const { paymentType, bankTransferType } = method;
  const hasWayToPay =
    method.paymentMethods?.length !== 0 || method.isBalance || method.isPse || method.isSepaNonTokenized;
  if (!hasWayToPay && !method.paymentSettings?.paymentProcessor?.type) return null;

  const passesBalanceBy =
    Boolean(paymentType) &&
    !isCrossOperator &&
    method.balanceAmount > 0 &&
    (isSelectedPaymentMethodCard(paymentType) || Boolean(bankTransferType));
  return (
    <>
      <View ref={rowRef} collapsable={false}>
        {hasWayToPay || method.isPlatformPay ? (
          <PaymentMethodRow method={method} onChange={onChange} isChangeDisabled={!mayChange} />
        ) : (
          <Item
            description={t('payment_methods:no-cards')}
            rightElement={
              <ChevronLink title={t('payment_methods:add')} size="M" disabled={!mayChange} onPress={onChange} />
            }
          />
        )}
      </View>
      {passesBalanceBy && (
        <Alert type="warning" title={t('session:start.warnings.payment-method-billing-when-balance-available')} />
      )}
      {!passesBalanceBy && bankTransferType === BankTransferTypeEnum.Sepa && (
        <Alert type="warning" title={t('bank-transfer:sepa.processing-time-notice')} />
      )}
    </>
  );
};
