import background from '@brand/images/OnboardingImage.jpg';
import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { onboardingImageConfig } from '@/app/brand/brandConfiguration';
import { useAppSelector } from '@/app/state/hooks';
import { useTheme } from '@/design_system';
import { selectUserTheme } from '@/features/app_settings/data/settingsSlice';

/** Without a size, browsers would draw the picture in its own. */
const FILLING = { width: '100%', height: '100%' } as const;

const { darkOverlayOpacity = 0.8, lightOverlayOpacity = 0.9 } = onboardingImageConfig;
/** Leaves something of the picture in sight, whatever the brand asks for. */
const veilOf = (opacity: number) => Math.min(Math.abs(opacity), 0.9);

/** The brand's picture behind every step of the way in, veiled so that what stands on it can be read. */
export const OnboardingScreenContainer = ({ children }: { children?: ReactNode }) => {
  const { theme } = useTheme();
  const isDark = useAppSelector(selectUserTheme) === 'DARK';
  const veil = isDark
    ? { backgroundColor: 'black', opacity: veilOf(darkOverlayOpacity) }
    : { backgroundColor: 'white', opacity: veilOf(lightOverlayOpacity) };
  return (
    <SafeAreaView style={{ flex: 1, backgroundColor: theme.colorBase }}>
      <ImageBackground source={background} resizeMode="cover" style={{ flex: 1 }} imageStyle={FILLING}>
        <View style={[StyleSheet.absoluteFill, veil]} />
        {children}
      </ImageBackground>
    </SafeAreaView>
  );
};
