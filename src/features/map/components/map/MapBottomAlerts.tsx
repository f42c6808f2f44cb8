import { View } from 'react-native';

import { useTheme } from '@/design_system';
import { IdleFeeEligibleSessionAlert } from '@/features/active_session/components/banners/IdleFeeEligibleSessionAlert';
import { UnpaidSessionAlert } from '@/features/active_session/components/banners/UnpaidSessionAlert';
import { VerifyProfileAlert } from '@/features/auth/components/verification/VerifyProfileAlert';

import { ActiveReservationAlert } from './ActiveReservationAlert';

const ROOM_FOR_LOCATE_BUTTON = 76;

/** The alerts at the map's lower edge; each decides by itself whether it shows. */
export const MapBottomAlerts = () => {
  const { theme } = useTheme();
  return (
    <View
      pointerEvents="box-none"
      style={{
        position: 'absolute',
        bottom: 16,
        start: theme.spacingS,
        end: ROOM_FOR_LOCATE_BUTTON,
        maxWidth: 480,
        gap: theme.spacingXXS,
      }}
    >
      <UnpaidSessionAlert />
      <IdleFeeEligibleSessionAlert />
      <ActiveReservationAlert />
      <VerifyProfileAlert />
    </View>
  );
};
