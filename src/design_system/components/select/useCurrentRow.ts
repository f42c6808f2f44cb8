import type { ViewProps } from 'react-native';

export interface Rows {
  count: number;
  /** The row at which the arrow keys begin. */
  first: number;
  /** The search box has the focus at first. */
  beginsOutside: boolean;
  scrollTo: (index: number) => void;
}

export interface CurrentRow {
  currentRow: number | null;
  onKeyDown?: ViewProps['onKeyDown'];
  /** Called when the focus has gone back to the search box. */
  leaveRows?: () => void;
}

/** Phones have no arrow keys. */
export const useCurrentRow = (_rows: Rows): CurrentRow => ({ currentRow: null });
