import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { BankTransferTypeEnum, type EvseId } from '@/backend_client';
import { Alert, Item } from '@/design_system';
import { PaymentMethodRow } from '@/features/payments/components/session_method/PaymentMethodRow';
import type { useSessionPaymentMethod } from '@/features/payments/components/session_method/useSessionPaymentMethod';
import { isSelectedPaymentMethodCard } from '@/features/payments/data';
import { ChevronLink } from '@/shared/chevron/ChevronLink';

interface Props {
  evseId: EvseId;
  corporateId: number | null | undefined;
  isCrossOperator: boolean;
  method: ReturnType<typeof useSessionPaymentMethod>;
  mayChange: boolean;
}

/** With what the session will be paid. */
export const PaymentSection = ({ method, mayChange, ...choice }: Props) => {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { paymentType, bankTransferType } = method;
  const hasWayToPay =
    method.paymentMethods?.length !== 0 || method.isBalance || method.isPse || method.isSepaNonTokenized;
  if (!hasWayToPay && !method.paymentSettings?.paymentProcessor?.type) return null;

  const change = () => navigation.navigate('PaymentSessionMethods', { ...choice, presentationMode: 'containedModal' });
  const passesBalanceBy =
    Boolean(paymentType) &&
    !choice.isCrossOperator &&
    method.balanceAmount > 0 &&
    (isSelectedPaymentMethodCard(paymentType) || Boolean(bankTransferType));
  return (
    <>
      {hasWayToPay || method.isPlatformPay ? (
        <PaymentMethodRow method={method} onChange={change} isChangeDisabled={!mayChange} />
      ) : (
        <Item
          description={t('payment_methods:no-cards')}
          rightElement={
            <ChevronLink title={t('payment_methods:add')} size="M" disabled={!mayChange} onPress={change} />
          }
        />
      )}
      {passesBalanceBy && (
        <Alert type="warning" title={t('session:start.warnings.payment-method-billing-when-balance-available')} />
      )}
      {!passesBalanceBy && bankTransferType === BankTransferTypeEnum.Sepa && (
        <Alert type="warning" title={t('bank-transfer:sepa.processing-time-notice')} />
      )}
    </>
  );
};
