import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import type { EvseConnector } from '@/backend_client';
import { ConnectorBox, Icon, Item, useTheme } from '@/design_system';
import { isNumber } from '@/shared/formatting/isNumber';

import { formatPower, truncateEvseId } from '../../data/evseTexts';
import { EVSETestIds, StartSessionTestIds } from '../testIds';

interface Props {
  label?: string | null;
  evseIdentifier?: string | null;
  maxPower?: number | null;
  connectors?: readonly EvseConnector[];
  canStartCharging: boolean;
  rightIcon?: ReactNode;
}

const EVSEHeader = ({ label, evseIdentifier }: Pick<Props, 'label' | 'evseIdentifier'>) => {
  const shortId = truncateEvseId(evseIdentifier ?? '');
  return (
    <View testID={EVSETestIds.Header} style={{ flexGrow: 1, justifyContent: 'center' }}>
      <Item
        size="M"
        sharpBorder
        reverseTitle
        title={label?.trim() ? label : shortId}
        description={label?.trim() ? shortId : undefined}
        leftElement={<Icon icon="lightning" size="M" />}
        testID={StartSessionTestIds.EvseId}
        titleTestID={StartSessionTestIds.EvseLabelTitle}
        descriptionTestID={StartSessionTestIds.EvseIdDescription}
      />
    </View>
  );
};

/** An EVSE's name beside its plugs; above them when there are more than two. */
export const EVSEConnectors = memo(({ connectors, maxPower, canStartCharging, rightIcon, ...names }: Props) => {
  const { theme } = useTheme();
  const isCompact = connectors !== undefined && connectors.length <= 2;
  const row = { flexDirection: 'row', alignItems: 'center' } as const;
  const boxes = connectors?.map(({ name, icon }, index) => (
    <View key={index} style={{ flex: 1, maxWidth: isCompact ? '50%' : undefined }}>
      <ConnectorBox
        size="L"
        sharpBorder
        connectorVariant={icon}
        title={isNumber(maxPower) ? formatPower(maxPower) : ''}
        details={name}
        active={canStartCharging}
        testID={`${EVSETestIds.ConnectorBox}-${index}`}
      />
    </View>
  ));
  return (
    <View style={[isCompact && row, { backgroundColor: theme.color1 }]}>
      <View style={isCompact && { flex: 1 }}>
        <EVSEHeader {...names} />
      </View>
      <View
        testID={isCompact ? undefined : EVSETestIds.ConnectorStack}
        style={[row, isCompact && { flex: 1, justifyContent: 'flex-end' }]}
      >
        {boxes}
        {rightIcon}
      </View>
    </View>
  );
});
