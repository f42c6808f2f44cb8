import { View } from 'react-native';

import { TableList, Typography, useTheme } from '@/design_system';
import { isTablet } from '@/platform/device/operatingSystem';

import type { PricingRow } from '../../data/tables/PricingRow';

interface Props {
  pricingData: readonly PricingRow[];
  testID?: string;
}

const Note = ({ pieces }: { pieces: string[] }) => (
  <Typography type="bodySmall">
    {pieces.map((piece, place) => (
      <Typography key={place} type="bodySmall" bold={place % 2 === 1}>
        {place > 0 ? ` ${piece}` : piece}
      </Typography>
    ))}
  </Typography>
);

const Header = ({ row: { label, header, note }, isCardTitle }: { row: PricingRow; isCardTitle?: boolean }) => (
  <View style={{ flexShrink: 1, marginEnd: useTheme().theme.spacingXS }}>
    {label ? (
      <Typography type="bodySmall" bold>
        {label}
      </Typography>
    ) : null}
    <Typography type="bodySmall" bold={isCardTitle}>
      {header}
    </Typography>
    {note ? <Note pieces={[note].flat()} /> : null}
  </View>
);

const Block = ({ row: { heading, header, lines = [] } }: { row: PricingRow }) => {
  const { theme } = useTheme();
  return (
    <View style={{ flexGrow: 1, flexShrink: 1, gap: theme.spacingXXS }}>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: theme.spacingXXS }}>
        {heading ? <Typography type="h2">{heading}</Typography> : null}
        <Typography type="bodySmall" bold>
          {header}
        </Typography>
      </View>
      {lines.map((line, place) => (
        <View key={place} style={{ flexDirection: 'row', marginStart: theme.spacingXS }}>
          <Header row={line} />
          <Typography type="bodySmall" bold textAlign="right" style={{ flexGrow: 1, flexShrink: 1 }}>
            {line.text}
          </Typography>
        </View>
      ))}
    </View>
  );
};

/** A tablet's usual card has no room for labels beside their prices. */
const WIDE_CARD = { flexBasis: '100%' } as const;

const entryOf = (row: PricingRow) => {
  if (row.lines) return { header: <Block row={row} />, style: isTablet && WIDE_CARD };
  return { header: row.label || row.note ? <Header row={row} isCardTitle={isTablet} /> : row.header, text: row.text };
};

/** Renders nothing without rows, in place of an empty frame. */
export const PricingTable = ({ pricingData, testID }: Props) =>
  pricingData.length > 0 && <TableList rows={pricingData.map(entryOf)} testID={testID} />;
