import type { Action } from '@reduxjs/toolkit';
import { render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { Provider } from 'react-redux';

import { createAppStore } from '@/app/store/createAppStore';

/** Draws a part of the app with a store like the app's, after the actions in `before`. */
export const renderInApp = (part: ReactElement, ...before: Action[]) => {
  const store = createAppStore();
  before.forEach(store.dispatch);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return { store, ...render(part, { wrapper }) };
};
