import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import type { ScreenName } from '@/app/routes/ScreenName';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';

/** Most screens are loaded before anyone would notice a wait. */
const PATIENCE = FadeIn.delay(200);

/** Stands in while a screen's code is loaded. */
export const ScreenOnItsWay = ({ name }: { name: ScreenName }) => (
  <Animated.View entering={PATIENCE} style={StyleSheet.absoluteFill}>
    <ScreenContainerView showLoading skeletonLoaderType={name} />
  </Animated.View>
);
