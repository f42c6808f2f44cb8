import { latinDigits } from '@/app/localisation/latinDigits';

import type { SelectItem, SelectValue } from './SelectItem';

/** Turkish has two letters i, whose capitals are İ and I: "ispanya" is to find "İspanya". */
const comparable = (text: string): string =>
  latinDigits(text)
    .toLowerCase()
    .replaceAll(/i\u0307|ı/g, 'i');

/** The items that a search text leaves, in their order. */
export const findItems = <Value extends SelectValue>(
  items: readonly SelectItem<Value>[],
  search: string,
): readonly SelectItem<Value>[] => {
  if (search === '') return items;
  const wanted = comparable(search);
  return items.filter(({ label, additionalSearchText = '' }) =>
    [String(label), additionalSearchText].some((text) => comparable(text).includes(wanted)),
  );
};
