/*
 * Lays out a location's connectors in one row of equally wide boxes and hands the EVSE's id to the
 * caller on a press. A box whose EVSE isn't available is dimmed but keeps its press handler.
 */
import { View } from 'react-native';

import type { EvseId, LocationDetails } from '@/backend_client';
import { ConnectorBox } from '@/design_system';
import { formatPower } from '@/features/locations/data/evseTexts';
import { getConnectorsForLocation } from '@/features/locations/data/getConnectorsForLocation';

const BOTTOM_DRAWER_HEADER_CONNECTORS_LIMIT = 3;

/**
 * The icon serves as the key, so two entries with the same icon would clash. The power needs both
 * maxPower and currentType for its title.
 */
export const LocationConnectors = ({
  location,
  onPress,
}: {
  location: LocationDetails;
  onPress: (id: EvseId) => void;
}) => (
  <View style={{ flexDirection: 'row' }}>
    {getConnectorsForLocation(location, BOTTOM_DRAWER_HEADER_CONNECTORS_LIMIT).map(
      ({ connector, evse, isEvseAvailable }) => (
        <ConnectorBox
          key={connector.icon}
          size="L"
          sharpBorder
          connectorVariant={connector.icon}
          title={evse.maxPower && evse.currentType ? formatPower(evse.maxPower, evse.currentType) : undefined}
          details={connector.name ?? ''}
          onPress={() => onPress(evse.id)}
          style={{ flex: 1, opacity: isEvseAvailable ? 1 : 0.5 }}
        />
      ),
    )}
  </View>
);
