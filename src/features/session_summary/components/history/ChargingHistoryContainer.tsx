import { FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert, Loader, useTheme } from '@/design_system';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';

import type { HistoryEntry } from '../../data';
import { Header } from './Header';
import { HistoryCard } from './HistoryCard';
import { useChargingHistory } from './useChargingHistory';

const SCREENS_DRAWN = 5;

const keyOf = ({ session }: HistoryEntry) => session.id;
const renderCard = ({ item }: { item: HistoryEntry }) => <HistoryCard entry={item} />;

export const ChargingHistoryContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const history = useChargingHistory();
  return (
    <ScreenContainerView
      showLoading={history.isLoading}
      errorComponent={{ show: history.isError, onErrorRetry: history.retry }}
      onFocus={history.startOver}
      style={{ paddingBottom: 0 }}
    >
      <FlatList
        data={history.entries}
        keyExtractor={keyOf}
        renderItem={renderCard}
        windowSize={SCREENS_DRAWN}
        onEndReached={history.reachEnd}
        onEndReachedThreshold={0.5}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1, gap: theme.spacingS, paddingBottom: bottom + theme.spacingS }}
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
