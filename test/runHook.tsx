import { act, useLayoutEffect } from 'react';
import { Provider } from 'react-redux';
import { create } from 'react-test-renderer';

import type { TestApp } from './openApp';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true, IS_REACT_NATIVE_TEST_ENVIRONMENT: true });

/** Waits until this holds, while the hook goes on. */
export const until = async (isSo: () => unknown): Promise<void> => {
  while (!isSo()) await act(() => new Promise<void>((resolve) => setTimeout(resolve, 10)));
};

/** Runs a hook without drawing anything, in plain Node. `current` always holds its latest result. */
export const runHook = async <Result,>({ store }: Pick<TestApp, 'store'>, useHook: () => Result) => {
  let latest: { value: Result } | null = null;
  const keep = (value: Result) => {
    latest = { value };
  };
  const Screen = () => {
    const value = useHook();
    useLayoutEffect(() => keep(value));
    return null;
  };
  const screen = await act(async () =>
    create(
      <Provider store={store}>
        <Screen />
      </Provider>,
    ),
  );
  return {
    get current(): Result {
      if (!latest) throw new Error('The hook failed');
      return latest.value;
    },
    unmount: () => act(() => screen.unmount()),
  };
};
