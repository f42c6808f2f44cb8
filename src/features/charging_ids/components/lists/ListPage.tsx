import type { ReactElement, ReactNode } from 'react';
import { FlatList, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useTheme } from '@/design_system';
import { RefreshControl } from '@/platform/pull_to_refresh/RefreshControl';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';

interface Props<Entry> {
  /** `undefined` until the list was read once. */
  entries: readonly Entry[] | undefined;
  read: { isFetching: boolean; isError: boolean; refetch: () => unknown };
  renderEntry: (entry: Entry) => ReactElement;
  notices: ReactNode;
  /** Stays in view below the list. */
  children: ReactNode;
}

/** A list that is read again by a pull. */
export const ListPage = <Entry extends { id: number }>({
  entries,
  read: { isFetching, isError, refetch },
  renderEntry,
  notices,
  children,
}: Props<Entry>) => {
  const { theme } = useTheme();

  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      <ScreenContainerView
        showLoading={isFetching && !entries}
        // A known list stays: after a change, an error page would look as if the change had failed.
        errorComponent={{ show: isError && !entries, onErrorRetry: refetch }}
        style={{ gap: theme.spacingS }}
      >
        <FlatList
          data={entries}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => renderEntry(item)}
          ListHeaderComponent={notices ? <View style={{ gap: theme.spacingS }}>{notices}</View> : null}
          refreshControl={
            <RefreshControl refreshing={isFetching} onRefresh={refetch} tintColor={theme.colorTextMuted} />
          }
          contentContainerStyle={{ gap: theme.spacingS }}
          showsVerticalScrollIndicator={false}
        />
        <View style={{ gap: theme.spacingXS }}>{children}</View>
      </ScreenContainerView>
    </SafeAreaView>
  );
};
