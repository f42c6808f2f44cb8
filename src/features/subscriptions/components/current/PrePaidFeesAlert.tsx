import { useTranslation } from '@/app/localisation/useTranslation';
import type { SubscriptionTypeEnum, UserSubscriptionStatusEnum } from '@/backend_client';
import { Typography } from '@/design_system';

export const PrePaidFeesAlert = ({
  type,
  status,
}: {
  type: SubscriptionTypeEnum;
  status?: UserSubscriptionStatusEnum;
}) => {
  const { t } = useTranslation();
  if (type !== 'pre-paid' || (status !== 'active' && status !== 'cancelled')) return null;
  return <Typography type="bodySmall">{t(`subscriptionPlans:fee_text.${status}`)}</Typography>;
};
