/*
 * Copies first and then reads back: the array's elements are awaited in order.
 */
import { getStringAsync } from 'expo-clipboard';

import { copyText } from '@/platform/clipboard/copyText';

test('a copied text is on the system’s clipboard', async () => {
  expect([await copyText('3059301306'), await getStringAsync()]).toEqual([true, '3059301306']);
});
