import type { ViewProps } from 'react-native';

export interface Rows {
  count: number;
  /** The row to begin with. */
  first: number;
  /** The search box has the keyboard at first. */
  beginsOutside: boolean;
  scrollTo: (index: number) => void;
}

export interface CurrentRow {
  currentRow: number | null;
  onKeyDown?: ViewProps['onKeyDown'];
  /** The keyboard has gone back to the search box. */
  leaveRows?: () => void;
}

/** On phones the fingers choose. */
export const useCurrentRow = (_rows: Rows): CurrentRow => ({ currentRow: null });
