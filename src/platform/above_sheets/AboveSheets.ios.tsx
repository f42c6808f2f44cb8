import Animated, { FadeInUp } from 'react-native-reanimated';
import { FullWindowOverlay } from 'react-native-screens';

import type { AboveSheetsProps } from './types';

/** iOS puts a screen that comes as a sheet above all that the app draws; only what comes after it covers it. */
export const AboveSheets = ({ isShown, top, children }: AboveSheetsProps) =>
  isShown && (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
      <Animated.View entering={FadeInUp} pointerEvents="box-none" style={{ marginTop: top, alignItems: 'center' }}>
        {children}
      </Animated.View>
    </FullWindowOverlay>
  );
