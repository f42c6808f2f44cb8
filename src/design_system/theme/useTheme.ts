/*
 * Gives components the current design system context and rerenders them when it changes.
 */
import { use } from 'react';

import { DesignSystemContext } from './DesignSystemContext';

export const useTheme = () => use(DesignSystemContext);
