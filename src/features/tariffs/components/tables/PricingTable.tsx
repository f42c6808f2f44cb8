import { View } from 'react-native';

import { TableList, Typography, useTheme } from '@/design_system';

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

const Header = ({ row: { label, header, note } }: { row: PricingRow }) => (
  <View style={{ flexShrink: 1, marginEnd: useTheme().theme.spacingXS }}>
    {label ? (
      <Typography type="bodySmall" bold>
        {label}
      </Typography>
    ) : null}
    <Typography type="bodySmall">{header}</Typography>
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

const entryOf = (row: PricingRow) => {
  if (row.lines) return { header: <Block row={row} /> };
  return { header: row.label || row.note ? <Header row={row} /> : row.header, text: row.text };
};

/** Without rows there is no frame either. */
export const PricingTable = ({ pricingData, testID }: Props) =>
  pricingData.length > 0 && <TableList rows={pricingData.map(entryOf)} testID={testID} />;
