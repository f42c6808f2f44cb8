import { useLayoutEffect } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateTo } from '@/app/routes/navigateTo';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { Button, useTheme } from '@/design_system';
import { ChevronLink } from '@/shared/chevron/ChevronLink';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { getSubscriptionStatus } from '../../data/getSubscriptionStatus';
import { useSubscriptionData } from '../../data/useSubscriptionData';
import { useSubscriptionMutations } from '../../data/useSubscriptionMutations';
import { SubscriptionModal } from '../confirmation/SubscriptionModal';
import { useSubscriptionModal } from '../confirmation/useSubscriptionModal';
import { SubscriptionActionsAlert } from '../plans/SubscriptionActionsAlert';
import { SubscriptionButtons } from '../plans/SubscriptionButtons';
import { Allowance } from './Allowance';
import { CurrentSubscriptionMainInfo } from './CurrentSubscriptionMainInfo';
import { PostPaidFees } from './PostPaidFees';
import { PrePaidFeesAlert } from './PrePaidFeesAlert';

export const CurrentSubscriptionContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const { userSubscription } = useSubscriptionData();
  const { resetMutationsState } = useSubscriptionMutations();
  const { modal, actions } = useSubscriptionModal();
  const title = userSubscription?.plan.name || t('subscriptionPlans:your_subscription_plan');
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  if (!userSubscription) return null;

  const { plan } = userSubscription;
  return (
    <>
      <ScreenContainerScrollView onBlur={resetMutationsState} style={{ gap: theme.spacingS }}>
        <CurrentSubscriptionMainInfo userSubscription={userSubscription} showPaymentMethod />
        <ChevronLink
          title={t('subscriptionPlans:view_billing_history')}
          onPress={() => navigation.navigate('SubscriptionsBillingHistory')}
        />
        <PrePaidFeesAlert type={plan.type} status={getSubscriptionStatus(userSubscription)} />
        <PostPaidFees userSubscription={userSubscription} />
        <Allowance userSubscription={userSubscription} />
        <SubscriptionActionsAlert error={actions.error} />
        <Button onPress={() => navigateTo('Subscriptions')}>{t('subscriptionPlans:view_plans_overview')}</Button>
        <SubscriptionButtons plan={plan} isCurrentSubscription actions={actions} />
      </ScreenContainerScrollView>
      <SubscriptionModal {...modal} />
    </>
  );
};
