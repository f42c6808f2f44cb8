import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { phone } from './phone';

// Babel compiles each screen only when it opens, which takes long with an empty cache.
const PATIENCE = { timeout: 90_000 };

/** Adds to the error what was on the screen instead. */
const withShownTexts = (error: Error): Error => {
  const texts = screen.queryAllByText(/\S/).map(({ children }) => children.filter((part) => typeof part === 'string'));
  return new Error(`${error.message}\nOn screen: ${texts.flat().join(' | ')}`);
};

/** Tries until the expectation holds. */
export const until = <Result>(expectation: () => Result): Promise<Result> =>
  waitFor(expectation, { ...PATIENCE, onTimeout: withShownTexts });

/** The topmost element with this text or label, once there is one. */
export const see = (words: string | RegExp) =>
  until(() => {
    const found = screen.queryAllByText(words).at(-1) ?? screen.queryAllByLabelText(words).at(-1);
    if (!found) throw new Error(`"${String(words)}" isn't shown`);
    return found;
  });

/** A dialog takes no press while it opens. */
const isTouchable = (element: ReturnType<typeof screen.getByText> | null): boolean =>
  !element || (StyleSheet.flatten(element.props.style)?.pointerEvents !== 'box-only' && isTouchable(element.parent));

export const press = async (words: string | RegExp): Promise<void> => {
  const found = await see(words);
  await until(() => expect(isTouchable(found)).toBe(true));
  fireEvent.press(found);
};

export const type = async (label: string, text: string): Promise<void> =>
  fireEvent.changeText(await until(() => screen.getByLabelText(label)), text);

/** Lets the system hand a link to the running app. */
export const follow = (url: string): void => act(() => phone.emit('url', { url }));
