import type { ViewProps } from 'react-native';

export interface Rows {
  count: number;
  /** The row to begin with; none while the search box has the keyboard. */
  first: number | null;
  scrollTo: (index: number) => void;
}

export interface CurrentRow {
  currentRow: number | null;
  onKeyDown?: ViewProps['onKeyDown'];
}

/** On phones the fingers choose. */
export const useCurrentRow = (_rows: Rows): CurrentRow => ({ currentRow: null });
