import { createContext, type JSXElementConstructor } from 'react';

import type { Theme } from '../types/Theme';
import { DEFAULT_THEME } from './defaultTheme';
import type { GradientProps } from './GradientProps';

export interface DesignSystem {
  theme: Theme;
  GradientComponent?: JSXElementConstructor<GradientProps>;
}

export const DesignSystemContext = createContext<DesignSystem>({ theme: DEFAULT_THEME });
