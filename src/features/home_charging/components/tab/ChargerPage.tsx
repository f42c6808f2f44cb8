import { useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { useTheme } from '@/design_system';
import { useOutOfReach } from '@/design_system/components/keyboard/useOutOfReach';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';
import { laidOut } from '@/platform/layout_direction/laidOut';

import type { HomeCharger } from '../../data/homeChargerRules';
import { PersonalChargingContent } from '../page/PersonalChargingContent';

interface Props {
  charger: HomeCharger;
  width: number;
  isVisible: boolean;
  /** Pages far from view stay empty, as each one sends requests and takes long to render. */
  isNear: boolean;
}

export const ChargerPage = ({ charger, width, isVisible, isNear }: Props) => {
  const { theme } = useTheme();
  const page = useRef<View>(null);
  useOutOfReach(page, !isVisible);
  return (
    <View ref={page} aria-hidden={!isVisible} {...laidOut(isRTLEnabled() ? 'rtl' : 'ltr', { width, height: '100%' })}>
      <ScrollView
        testID={`personalCharging-page-${charger.id}`}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{
          paddingHorizontal: theme.spacingS,
          paddingTop: theme.spacingXXS,
          paddingBottom: theme.spacingL,
        }}
      >
        {isNear && <PersonalChargingContent personalCharger={charger} />}
      </ScrollView>
    </View>
  );
};
