import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert } from '@/design_system';

interface Props {
  hasPaymentProcessor: boolean;
  isInvoiceDetailsRequired: boolean;
  hasPaymentMethodMissing?: boolean;
  testID?: string;
}

/** Tells what stands in the way of a top-up. */
export const TopUpAlerts = ({
  hasPaymentProcessor,
  isInvoiceDetailsRequired,
  hasPaymentMethodMissing,
  testID,
}: Props) => {
  const { t } = useTranslation();
  if (!hasPaymentProcessor) {
    return <Alert type="warning" title={t('top-up-package:alerts.no_payment_processor')} testID={testID} />;
  }
  if (hasPaymentMethodMissing) {
    const missing = isInvoiceDetailsRequired ? 'payment-method-and-invoice-details' : 'payment-method';
    return <Alert title={t(`top-up-package:${missing}-missing`)} testID={testID} />;
  }
  return isInvoiceDetailsRequired ? (
    <Alert title={t('top-up-package:invoice-details-missing')} testID={testID} />
  ) : null;
};
