import { memo } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateTo } from '@/app/routes/navigateTo';
import type { SubscriptionPlan } from '@/backend_client';
import { Button, Icon, Item, useTheme } from '@/design_system';
import { Accordion } from '@/shared/accordion/Accordion';
import { ChevronIcon } from '@/shared/chevron/ChevronIcon';

import { getSubscriptionStatus } from '../../data/getSubscriptionStatus';
import { useSubscriptionData } from '../../data/useSubscriptionData';
import type { PlanActions } from '../confirmation/useSubscriptionModal';
import { toMapStatusIcon } from '../toMapStatusIcon';
import { useSubscriptionPrice } from '../useSubscriptionPrice';
import { SubscriptionButtons } from './SubscriptionButtons';
import { SubscriptionPlanDetails } from './SubscriptionPlanDetails';

interface Props {
  plan: SubscriptionPlan;
  isSelected: boolean;
  actions: PlanActions;
  onPress: (planId: number) => void;
}

const Plan = ({ plan, isSelected, actions, onPress }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const price = useSubscriptionPrice(plan);
  const { userSubscription } = useSubscriptionData();
  const isOwn = userSubscription?.plan.id === plan.id;
  const status = isOwn ? getSubscriptionStatus(userSubscription) : undefined;

  return (
    <Accordion
      isSelected={isSelected}
      renderCustomHeader={({ onPress: toggle, progress, isOpen }) => (
        <Item
          size="L"
          role="button"
          aria-expanded={isOpen}
          reverseTitle
          title={plan.name}
          description={price}
          leftElement={
            <Icon icon="ballot-check" size="M" iconColor={status && toMapStatusIcon(theme)[status].iconColor} />
          }
          rightElement={<ChevronIcon progress={progress} />}
          onPress={() => {
            toggle();
            onPress(plan.id);
          }}
        />
      )}
    >
      <View style={{ padding: theme.spacingXS, paddingTop: 0 }}>
        <SubscriptionPlanDetails plan={plan} error={actions.error}>
          {isOwn && (
            <Button onPress={() => navigateTo('CurrentSubscription')}>{t('subscriptionPlans:view_plan_usage')}</Button>
          )}
          <SubscriptionButtons plan={plan} isCurrentSubscription={isOwn} actions={actions} />
        </SubscriptionPlanDetails>
      </View>
    </Accordion>
  );
};

/** A plan in a list, which unfolds into its details and its buttons. */
export const SubscriptionItem = memo(Plan);
