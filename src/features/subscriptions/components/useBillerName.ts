import { useTranslation } from '@/app/localisation/useTranslation';
import { useOperator } from '@/features/operator_country/data/useOperator';

/** The name of the operator, who bills outside the app. */
export const useBillerName = (): string => {
  const { t } = useTranslation();
  return useOperator().operatorName || t('subscriptionPlans:external-billing');
};
