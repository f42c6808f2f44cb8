import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert, Icon, Typography } from '@/design_system';
import { useSessionPrice } from '@/features/active_session/components/useSessionPrice';
import { TileRow } from '@/features/session_summary/components/TileRow';
import { useGetSubscriptionSettingsQuery } from '@/features/subscriptions/data/SubscriptionsEndpoints';

/** Tells that the session goes on the subscription's next bill. */
export const SubscriptionInfo = ({ formattedTotalAmount }: { formattedTotalAmount: string }) => {
  const { t } = useTranslation();
  const plan = useGetSubscriptionSettingsQuery().currentData?.userSubscription?.plan;
  const price = useSessionPrice(plan);
  return (
    <>
      <Alert title={t('session:summary.thank_you')} />
      <Typography type="bodySmall">
        {Number(plan?.usageThreshold) > 0
          ? t('session:summary.subscription-explanation', { usageThreshold: price(plan?.usageThreshold) })
          : t('session:summary.subscription-explanation-no-threshold')}
      </Typography>
      <TileRow
        tiles={[
          {
            size: 'L',
            title: formattedTotalAmount,
            description: t('session:summary.total-pending'),
            leftElement: <Icon icon="coins" />,
          },
          {
            size: 'L',
            title: t('session:summary.paid-via-subscription'),
            description: t('session:summary.payment-method-subscription'),
          },
        ]}
      />
    </>
  );
};
