import { useRef, useState } from 'react';
import { FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SubscriptionsApiTag } from '@/app/cache/tags';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { ScreenName } from '@/app/routes/ScreenName';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { SubscriptionPlan } from '@/backend_client';
import { Typography, useTheme } from '@/design_system';
import { useReadForPaying } from '@/features/payments/components/pages/useReadForPaying';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';

import { orderSubscriptionPlans } from '../../data/plans/orderSubscriptionPlans';
import { useSubscriptionData } from '../../data/useSubscriptionData';
import { useSubscriptionMutations } from '../../data/useSubscriptionMutations';
import { SubscriptionModal } from '../confirmation/SubscriptionModal';
import { useSubscriptionModal } from '../confirmation/useSubscriptionModal';
import { SubscriptionItem } from './SubscriptionItem';

/** Screens from which the user comes back to the plan that was open. */
const DETOURS: readonly string[] = [
  'SelectPaymentForSubscription',
  'AddStripePaymentMethodStack',
  'AddCardPaymentMethod',
  'ConfirmScaWebView',
  'ProfileVerify',
  'TermsOfService',
] satisfies ScreenName[];

export const SubscriptionsContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const navigation = useAppNavigation();
  const { subscriptionPlans, userSubscription, ...read } = useSubscriptionData();
  useReadForPaying(SubscriptionsApiTag.SubscriptionPlans, SubscriptionsApiTag.SubscriptionSettings);
  const { resetMutationsState } = useSubscriptionMutations();
  const list = useRef<FlatList<SubscriptionPlan>>(null);
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0 });
  const { modal, actions } = useSubscriptionModal({ onActionEnd: scrollToTop });
  const [pressedId, setPressedId] = useState<number>();
  const selectedId = pressedId ?? userSubscription?.plan.id;

  const onBlur = () => {
    resetMutationsState();
    if (DETOURS.includes(navigation.getState()?.routes.at(-1)?.name ?? '')) return;
    setPressedId(undefined);
    if (selectedId !== userSubscription?.plan.id) scrollToTop();
  };

  return (
    <>
      <ScreenContainerView
        // Until the user's own plan is known, the list would offer it for sale, and then move it to the top.
        showLoading={read.isFetchingSubscriptionPlans || read.isFetchingUserSubscription}
        errorComponent={{
          show: read.isErrorSubscriptionPlans || read.isErrorUserSubscription,
          onErrorRetry: () => {
            if (read.isErrorSubscriptionPlans) void read.refetchSubscriptionPlans();
            if (read.isErrorUserSubscription) void read.refetchSubscriptionSettings();
          },
        }}
        onBlur={onBlur}
        style={{ paddingTop: 0, paddingBottom: bottom }}
      >
        <FlatList
          ref={list}
          data={orderSubscriptionPlans(subscriptionPlans, userSubscription)}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <SubscriptionItem
              plan={item}
              isSelected={item.id === selectedId}
              actions={actions}
              onPress={setPressedId}
            />
          )}
          ListHeaderComponent={<Typography type="h2">{t('subscriptionPlans:choose_subscription_plan')}</Typography>}
          removeClippedSubviews
          maxToRenderPerBatch={5}
          updateCellsBatchingPeriod={100}
          windowSize={10}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ gap: theme.spacingXS, paddingVertical: theme.spacingS }}
        />
      </ScreenContainerView>
      <SubscriptionModal {...modal} />
    </>
  );
};
