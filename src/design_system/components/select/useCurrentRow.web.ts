import { useEffect, useState } from 'react';

import type { CurrentRow, Rows } from './useCurrentRow';

const STEPS: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1, PageDown: 4, PageUp: -4 };

/** Lets the arrow keys walk through the rows, and brings the focus back to the field afterwards. */
export const useCurrentRow = ({ count, first, beginsOutside, scrollTo }: Rows): CurrentRow => {
  const [currentRow, setCurrentRow] = useState(beginsOutside ? null : first);

  // Read at once, before a row or the search box takes the focus.
  const [opener] = useState(() => document.activeElement);
  useEffect(
    () => () => {
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    },
    [opener],
  );

  return {
    currentRow,
    leaveRows: () => setCurrentRow(null),
    onKeyDown: (event) => {
      const step = STEPS[event.nativeEvent.key];
      if (step === undefined || count === 0) return;
      event.preventDefault();
      const next = currentRow === null ? first : Math.min(count - 1, Math.max(0, currentRow + step));
      scrollTo(next);
      setCurrentRow(next);
    },
  };
};
