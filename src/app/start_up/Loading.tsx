import logo from '@brand/images/logo_large.png';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { BrandConfiguration } from '@/app/brand/BrandRecord';
import { Loader } from '@/design_system/components/loader/Loader';
import { operatingSystem } from '@/platform/device/operatingSystem';

interface Props {
  loadingScreenConfig: BrandConfiguration['loadingScreenConfig'];
  onAnimationFinished: (isFinished: true) => void;
}

const DEFAULT_DURATION = 1000;
const HAS_NATIVE_ANIMATIONS = operatingSystem !== 'web';

/** The brand's picture while the app reads what its first screen needs. */
export const Loading = ({ loadingScreenConfig, onAnimationFinished }: Props) => {
  const { backgroundColor, textColor, isAnimated, isLogoFadeAnimation, isLogoScaleAnimation, animationDuration } =
    loadingScreenConfig;
  const [logoOpacity] = useState(() => new Animated.Value(isAnimated ? 0 : 1));
  const [logoScale] = useState(() => new Animated.Value(isAnimated ? 0 : 1));
  const [loaderOpacity] = useState(() => new Animated.Value(isAnimated ? 0 : 1));

  useEffect(() => {
    if (!isAnimated) {
      onAnimationFinished(true);
      return undefined;
    }
    const running = [isLogoFadeAnimation && logoOpacity, isLogoScaleAnimation && logoScale, loaderOpacity]
      .filter((value) => value !== false)
      .map((value) =>
        Animated.timing(value, {
          toValue: 1,
          duration: animationDuration || DEFAULT_DURATION,
          easing: Easing.linear,
          useNativeDriver: HAS_NATIVE_ANIMATIONS,
        }),
      );
    running.forEach((animation) => animation.start(({ finished }) => finished && onAnimationFinished(true)));
    return () => running.forEach((animation) => animation.stop());
  }, [
    isAnimated,
    isLogoFadeAnimation,
    isLogoScaleAnimation,
    animationDuration,
    logoOpacity,
    logoScale,
    loaderOpacity,
    onAnimationFinished,
  ]);

  return (
    <SafeAreaView style={[styles.page, { backgroundColor }]}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          styles.centred,
          {
            opacity: isLogoFadeAnimation ? logoOpacity : 1,
            transform: [{ scale: isLogoScaleAnimation ? logoScale : 1 }],
          },
        ]}
      >
        <Animated.Image source={logo} resizeMode="contain" style={styles.logo} accessible={false} />
      </Animated.View>
      <Animated.View style={[styles.loader, { opacity: loaderOpacity }]}>
        <Loader size="L" color={textColor} />
      </Animated.View>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  logo: { width: '80%', maxWidth: 300, minHeight: 500 },
  loader: { position: 'absolute', top: '70%' },
});
