import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { SubscriptionPlan, UserSubscription } from '@/backend_client';
import { Typography, useTheme } from '@/design_system';
import { requiresSCA } from '@/features/payments/data/processor/transactionRules';

import { isUnpaid } from '../../data/isUnpaid';
import { useSubscriptionData } from '../../data/useSubscriptionData';
import { CurrentSubscriptionMainInfo } from '../current/CurrentSubscriptionMainInfo';
import { SubscriptionActionsAlert } from './SubscriptionActionsAlert';
import { SubscriptionPaymentMethod } from './SubscriptionPaymentMethod';
import { SubscriptionPricing } from './SubscriptionPricing';

interface Props {
  plan: SubscriptionPlan;
  error?: string;
  defaultBackgroundPricing?: boolean;
  children?: ReactNode;
}

/** Whether the user has to do something about the payment. The plan's description is then left out. */
const needsUser = (own: UserSubscription): boolean => requiresSCA(own.pendingTransaction) || isUnpaid(own);

export const SubscriptionPlanDetails = ({ plan, error, defaultBackgroundPricing, children }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { userSubscription } = useSubscriptionData();
  const own = userSubscription?.plan.id === plan.id ? userSubscription : undefined;
  const shown = { plan, isCurrentSubscription: own !== undefined };

  return (
    <View style={{ gap: theme.spacingXS }}>
      {own && (
        <CurrentSubscriptionMainInfo
          userSubscription={own}
          showPaymentMethod={own.hasFailedPayment}
          style={{ backgroundColor: theme.color2 }}
        />
      )}
      {plan.type === 'post-paid' && <Typography bold>{t('subscriptionPlans:plan_details')}</Typography>}
      <SubscriptionPricing {...shown} defaultBackground={defaultBackgroundPricing} />
      {plan.price !== 0 && <SubscriptionPaymentMethod {...shown} />}
      {plan.description && !(own && needsUser(own)) ? (
        <Typography type="bodySmall">{plan.description}</Typography>
      ) : null}
      <SubscriptionActionsAlert error={error} />
      {children}
    </View>
  );
};
