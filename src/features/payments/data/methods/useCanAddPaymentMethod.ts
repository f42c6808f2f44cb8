import { useTranslation } from '@/app/localisation/useTranslation';
import { checkCanAddPaymentMethod } from '@/features/profile/data/paymentMethodNeed';
import { useProfileStatuses } from '@/features/profile/data/useProfileStatuses';

import { usePaymentMethods } from './usePaymentMethods';

export const useCanAddPaymentMethod = () => {
  const { t } = useTranslation();
  const statuses = useProfileStatuses();
  const { paymentSettings } = usePaymentMethods();
  return {
    canAddPaymentMethod:
      Boolean(paymentSettings?.paymentProcessor?.type) &&
      checkCanAddPaymentMethod(statuses.profileFields?.flags, statuses.hasProfileCompleted, statuses),
    cannotAddPaymentMethodMessage: `${t('verify:cannot-add-payment-method-title')} ${t('verify:cannot-add-payment-method-message')}`,
  };
};
