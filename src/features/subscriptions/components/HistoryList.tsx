import { FlatList, type FlatListProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTheme } from '@/design_system';

/** The entries of a history, down to the screen's lower edge. */
export const HistoryList = <Entry,>(list: FlatListProps<Entry>) => {
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <FlatList
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ gap: theme.spacingS, paddingBottom: bottom + theme.spacingS }}
      {...list}
    />
  );
};
