const UNTIL_IT_RESTS = 300;

const indices = new WeakMap<Element, number>();
const moved = new Map<Element, number>();
let rest: ReturnType<typeof setTimeout> | undefined;

const putInPlace = (index: number, row: Element) => {
  const rows = row.parentElement;
  if (!rows) return;
  indices.set(row, index);
  const next = [...rows.children].find((other) => (indices.get(other) ?? -1) > index) ?? null;
  if (row.nextElementSibling !== next) rows.insertBefore(row, next);
};

const waitForRest = (): void => {
  clearTimeout(rest);
  rest = setTimeout(() => {
    // If a row moved while it is pressed, the press would be lost.
    if ([...moved.keys()].some((row) => row.matches(':active'))) return waitForRest();
    moved.forEach(putInPlace);
    moved.clear();
  }, UNTIL_IT_RESTS);
};

/**
 * Keyboards and screen readers follow the page's order, not what is seen where. So a row that now shows another entry
 * moves to that entry's place in the page; only once the list rests, as a move costs as much as a drawing.
 */
export const keepReadingOrder = (row: Element, index: number): void => {
  moved.set(row, index);
  waitForRest();
};
