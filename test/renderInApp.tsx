import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { createAppStore } from '@/app/store/createAppStore';

/** Draws a part of the app with a store like the app's. */
export const renderInApp = (part: ReactElement) => {
  const store = createAppStore();
  return { store, ...render(<Provider store={store}>{part}</Provider>) };
};
