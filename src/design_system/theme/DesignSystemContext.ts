import { createContext, type ComponentType } from 'react';

import type { Theme } from '../types/Theme';
import { DEFAULT_THEME } from './defaultTheme';
import type { GradientProps } from './GradientProps';

export interface DesignSystem {
  theme: Theme;
  GradientComponent?: ComponentType<GradientProps>;
}

export const DesignSystemContext = createContext<DesignSystem>({ theme: DEFAULT_THEME });
