import type { ReactNode } from 'react';
import { View } from 'react-native';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

/** A page's direction only turns rows: margins, paddings and corners follow the nearest view that names one. */
export const LayoutDirection = ({ children }: { children?: ReactNode }) => (
  <View {...{ dir: isRTLEnabled() ? 'rtl' : 'ltr' }} style={{ display: 'contents' }}>
    {children}
  </View>
);
