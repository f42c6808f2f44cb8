import { ScrollView, View, type ViewProps } from 'react-native';

import { isTablet } from '@/platform/device/operatingSystem';

import { useTheme } from '../../theme/useTheme';
import { Typography } from '../typography/Typography';
import { columnsOf } from './columnsOf';

interface Props extends Omit<ViewProps, 'children'> {
  headers: readonly string[];
  /** One text for each header, in the headers' order. */
  rows: readonly (readonly string[])[];
}

export const Table = ({ headers, rows, style, ...view }: Props) => {
  const { theme } = useTheme();
  const columns = columnsOf(headers, rows);
  const cell = (text: string | undefined, row: number, key: number) => (
    <View
      key={key}
      style={isTablet ? { flex: 1, padding: theme.spacingS, minHeight: 40 } : { padding: theme.spacingXS }}
    >
      <Typography type="bodySmall" bold={row > 0} style={row === 0 && { color: theme.colorTextMuted }}>
        {text}
      </Typography>
    </View>
  );
  // Texts wrap in columns of equal width: a row is as high as its highest cell.
  const byRows = () =>
    columns[0]?.map((_, row) => (
      <View key={row} style={{ flexDirection: 'row' }}>
        {columns.map((texts, column) => cell(texts[row], row, column))}
      </View>
    ));
  // Nothing wraps: a column is as wide as its widest cell. The last column, such as that of the amounts, stays in
  // sight; the others scroll below its edge.
  const byColumns = () => {
    const drawn = columns.map((texts, column) => (
      <View key={column}>{texts.map((text, row) => cell(text, row, row))}</View>
    ));
    const last = drawn.pop();
    return (
      <>
        <ScrollView horizontal tabIndex={0} style={{ flexGrow: 0 }}>
          {drawn}
        </ScrollView>
        {last && <View style={{ borderStartWidth: 1, borderColor: theme.color2 }}>{last}</View>}
      </>
    );
  };

  return (
    <View
      {...view}
      style={[
        {
          flexDirection: isTablet ? 'column' : 'row',
          width: isTablet ? '100%' : undefined,
          backgroundColor: theme.color1,
          borderRadius: theme.roundnessBorderRadius,
        },
        style,
      ]}
    >
      {isTablet ? byRows() : byColumns()}
    </View>
  );
};
