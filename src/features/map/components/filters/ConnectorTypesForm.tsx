/*
 * Lays out the operator's connector types as rows of four tiles that can be ticked. The selection
 * lives with the caller, which gets a complete new list on each change.
 */
import { View } from 'react-native';

import type { ConnectorTypeEnum } from '@/backend_client';
import { ConnectorBox, useTheme } from '@/design_system';
import { useSettings } from '@/features/operator_settings/data/useSettings';

import { connectorTypes } from './connectorTypes';
import { ConnectorTypesTestID } from './testIds';

const PLACES = [0, 1, 2, 3];

interface Props {
  plugs: readonly ConnectorTypeEnum[];
  onChange: (plugs: ConnectorTypeEnum[]) => void;
}

/** A tile for each kind of plug that the operator has. */
export const ConnectorTypesForm = ({ plugs, onChange }: Props) => {
  const { theme } = useTheme();
  const { availableConnectors } = useSettings();
  // Keeps the order of connectorTypes, whatever the order in the settings. Without a list in the
  // settings there are no rows.
  const offered = connectorTypes.filter(([key]) => availableConnectors?.includes(key));
  const tileAt = (index: number) => {
    // Past the last type the key is undefined and the place stays blank.
    const [key, label] = offered[index] ?? [];
    return (
      key && (
        <ConnectorBox
          size="L"
          hasFilter
          connectorVariant={key}
          title={label}
          filterChecked={plugs.includes(key)}
          onFilterPress={(isChecked) => onChange(isChecked ? [...plugs, key] : plugs.filter((other) => other !== key))}
          testID={ConnectorTypesTestID.Connector}
          style={{ flexGrow: 1, minWidth: 0 }}
        />
      )
    );
  };
  // Six types give 6 / 4, rounded up to 2 rows. The second has two tiles and two blank places,
  // which keep its tiles as wide as those above.
  return Array.from({ length: Math.ceil(offered.length / PLACES.length) }, (_, row) => (
    <View key={row} style={{ flexDirection: 'row', gap: theme.spacingXS }} testID={ConnectorTypesTestID.Row}>
      {PLACES.map((place) => (
        <View key={place} style={{ flex: 1 }}>
          {tileAt(row * PLACES.length + place)}
        </View>
      ))}
    </View>
  ));
};
