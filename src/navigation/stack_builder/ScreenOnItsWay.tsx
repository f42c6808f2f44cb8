import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import type { ScreenName } from '@/app/routes/ScreenName';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';

/** Most screens are there before anyone would see that they had to come. */
const PATIENCE = FadeIn.delay(200);

/** Stands in while a screen's code is read. */
export const ScreenOnItsWay = ({ name }: { name: ScreenName }) => (
  <Animated.View entering={PATIENCE} style={StyleSheet.absoluteFill}>
    <ScreenContainerView showLoading skeletonLoaderType={name} />
  </Animated.View>
);
