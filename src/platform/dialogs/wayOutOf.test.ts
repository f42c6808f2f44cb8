/*
 * Checks which button stands in for the user who leaves a dialog without pressing one.
 */
import type { AlertButton } from 'react-native';

import { wayOutOf } from './wayOutOf';

const onPress = () => {};
const OK = { text: 'OK' };
const learnMore: AlertButton = { text: 'Learn more', style: 'cancel', onPress };
const yes = { text: 'Yes', onPress };
const no: AlertButton = { text: 'No', style: 'cancel', onPress };

// `toBe` compares identity. In the first case the button without `onPress` wins over the one
// styled as cancel; in the last, neither search finds any.
test.each<[string, AlertButton[], AlertButton | undefined]>([
  ['a page that could be opened', [OK, learnMore], OK],
  ['a question that waits for its answer', [yes, no], no],
  ['the only button', [yes], yes],
  ['a choice that has to be made', [yes, { ...yes }], undefined],
])('leaving a dialog with %s', (_, buttons, wayOut) => expect(wayOutOf(buttons)).toBe(wayOut));
