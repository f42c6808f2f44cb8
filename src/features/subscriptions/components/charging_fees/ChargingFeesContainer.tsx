import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert } from '@/design_system';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';

import {
  useGetSubscriptionSessionHistoryQuery,
  useGetSubscriptionSettingsQuery,
} from '../../data/SubscriptionsEndpoints';
import { HistoryList } from '../HistoryList';
import { SubscriptionSessionHistoryContainerTestID } from '../testIds';
import { ChargingFeesHeader, type FeeFilters } from './ChargingFeesHeader';
import { ChargingFeesItem } from './ChargingFeesItem';

/** The sessions that the subscription bills. */
export const ChargingFeesContainer = () => {
  const { t } = useTranslation();
  const history = useGetSubscriptionSessionHistoryQuery();
  const settings = useGetSubscriptionSettingsQuery();
  const [filters, setFilters] = useState<FeeFilters>({ paid: true, due: true });
  const userSubscription = settings.currentData?.userSubscription;

  const readAgain = () => {
    void settings.refetch();
    void history.refetch();
  };

  return (
    <ScreenContainerView
      showLoading={history.isFetching}
      skeletonLoaderType="ChargingFees"
      errorComponent={{ show: history.isError, onErrorRetry: readAgain }}
      onFocus={readAgain}
      style={{ paddingBottom: 0 }}
      testID={SubscriptionSessionHistoryContainerTestID.SubscriptionSessionHistoryContainer}
    >
      <HistoryList
        data={history.currentData?.filter(({ isPaid }) => (isPaid ? filters.paid : filters.due))}
        keyExtractor={({ sessionId }) => String(sessionId)}
        renderItem={({ item }) => <ChargingFeesItem item={item} />}
        ListHeaderComponent={
          userSubscription && <ChargingFeesHeader {...{ userSubscription, filters }} onChange={setFilters} />
        }
        ListEmptyComponent={<Alert title={t('subscriptionPlans:no_results')} />}
      />
    </ScreenContainerView>
  );
};
