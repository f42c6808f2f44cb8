import Animated, { FadeInUp } from 'react-native-reanimated';
import { FullWindowOverlay } from 'react-native-screens';

import type { AboveSheetsProps } from './types';

/** iOS draws a screen that comes as a sheet above all else in the app, but for what is shown after the sheet. */
export const AboveSheets = ({ isShown, top, children }: AboveSheetsProps) =>
  isShown && (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
      <Animated.View entering={FadeInUp} pointerEvents="box-none" style={{ marginTop: top, alignItems: 'center' }}>
        {children}
      </Animated.View>
    </FullWindowOverlay>
  );
