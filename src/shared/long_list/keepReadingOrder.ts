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
    // A press on a row that moves meanwhile would be lost.
    if ([...moved.keys()].some((row) => row.matches(':active'))) return waitForRest();
    moved.forEach(putInPlace);
    moved.clear();
  }, UNTIL_IT_RESTS);
};

/**
 * Keys and screen readers go by the page's order, not by what stands where. A row that shows another entry than before
 * goes to that entry's place, once the list rests: to move it costs as much as to draw it.
 */
export const keepReadingOrder = (row: Element, index: number): void => {
  moved.set(row, index);
  waitForRest();
};
