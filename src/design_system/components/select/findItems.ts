import type { SelectItem, SelectValue } from './SelectItem';

/** The items that a search text leaves, in their order. */
export const findItems = <Value extends SelectValue>(
  items: readonly SelectItem<Value>[],
  search: string,
): readonly SelectItem<Value>[] => {
  if (search === '') return items;
  const wanted = search.toLowerCase();
  return items.filter(({ label, additionalSearchText = '' }) =>
    [String(label), additionalSearchText].some((text) => text.toLowerCase().includes(wanted)),
  );
};
