import { View } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import { navigateTo } from '@/app/routes/navigateTo';
import type { EvseId, LocationDetails } from '@/backend_client';
import { Button, ButtonIcon, ItemsGroup, useTheme } from '@/design_system';
import { LocationDistance } from '@/features/locations/components/location/LocationDistance';
import { LocationTitle } from '@/features/locations/components/location/LocationTitle';
import { useFavoriteToggle } from '@/features/locations/components/location/useFavoriteToggle';
import { readPosition } from '@/features/locations/data/distances';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import type { Position } from '@/platform/geolocation/types';

import { BounceArrow } from './BounceArrow';
import { LocationConnectors } from './LocationConnectors';

interface Props {
  location: LocationDetails;
  userPosition: Position | undefined;
  onConnectorPress: (id: EvseId) => void;
  showArrow: boolean;
}

/** What the drawer shows of a location before it is pulled up. */
export const BottomDrawerHeader = ({ location, userPosition, onConnectorPress, showArrow }: Props) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const canScan = !useSettings().features?.qrScanner?.isQRScannerDisabled;
  const { icon, label, toggle, disabled } = useFavoriteToggle({ locationId: location.id });
  const heart = { onPress: toggle, disabled };
  return (
    <View>
      <ItemsGroup rowGap={theme.spacingItemsGroup} style={{ marginBottom: theme.spacingS }}>
        <LocationTitle location={location} sharpBorder style={{ marginBottom: 0 }} />
        <LocationConnectors location={location} onPress={onConnectorPress} />
        <LocationDistance position={readPosition(location.location)} userPosition={userPosition} />
      </ItemsGroup>
      {canScan ? (
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: theme.spacingS }}>
          <View style={{ flex: 1 }}>
            <Button leftIcon="qr-code" onPress={() => navigateTo('ScanQR')}>
              {t('location:scanqr')}
            </Button>
          </View>
          <ButtonIcon size="L" icon={icon} accessibilityLabel={label} {...heart} style={{ borderRadius: 100 }} />
        </View>
      ) : (
        <Button leftIcon={icon} {...heart}>
          {label}
        </Button>
      )}
      <BounceArrow showArrow={showArrow} />
    </View>
  );
};
