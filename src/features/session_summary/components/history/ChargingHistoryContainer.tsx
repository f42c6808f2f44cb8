import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert, Loader } from '@/design_system';
import { LongList } from '@/shared/long_list/LongList';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';

import type { HistoryEntry } from '../../data/history/historyRules';
import { Header } from './Header';
import { HistoryCard } from './HistoryCard';
import { useChargingHistory } from './useChargingHistory';

const keyOf = ({ session }: HistoryEntry) => session.id;
/** Else the list would scroll down when entries come back above the first one. */
const STAYS_PUT = { disabled: true };
const renderCard = ({ item }: { item: HistoryEntry }) => <HistoryCard entry={item} />;

export const ChargingHistoryContainer = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const history = useChargingHistory();
  return (
    <ScreenContainerView
      showLoading={history.isLoading}
      errorComponent={{ show: history.isError, onErrorRetry: history.retry }}
      onFocus={history.startOver}
      style={{ paddingBottom: 0 }}
    >
      <LongList
        data={history.entries}
        keyExtractor={keyOf}
        renderItem={renderCard}
        onEndReached={history.reachEnd}
        onEndReachedThreshold={0.5}
        maintainVisibleContentPosition={STAYS_PUT}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom }}
        ListHeaderComponent={<Header history={history} />}
        ListEmptyComponent={
          history.isFetching ? (
            <Loader size="L" style={{ alignSelf: 'center', marginVertical: 'auto' }} />
          ) : history.isEmpty ? (
            <Alert title={t('session:summary.no-results')} />
          ) : null
        }
      />
    </ScreenContainerView>
  );
};
