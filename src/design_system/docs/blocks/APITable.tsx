import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';

import { Typography } from '../../components/typography/Typography';
import { useTheme } from '../../theme/useTheme';
import type { PropRow } from '../DocPageRecord';

interface Props {
  propsCells: readonly PropRow[];
  style?: StyleProp<ViewStyle>;
}

/** In a narrower window the table's columns would break words: each prop gets a block instead. */
const LEAST_WIDTH = 640;

export const APITable = ({ propsCells, style }: Props) => {
  const { theme } = useTheme();
  const isNarrow = useWindowDimensions().width < LEAST_WIDTH;
  const border = { borderColor: theme.color2, borderWidth: 1 };
  const row = (key: string, cells: readonly string[], rowStyle?: ViewStyle) => (
    <View key={key} style={[{ flexDirection: 'row' }, rowStyle]}>
      {cells.map((cell, index) => (
        <View key={index} style={[{ flex: 1, justifyContent: 'center' }, border]}>
          <Typography
            style={{
              fontSize: 13,
              lineHeight: 16,
              paddingVertical: theme.spacingXS,
              paddingHorizontal: theme.spacingXS / 2,
            }}
          >
            {cell}
          </Typography>
        </View>
      ))}
    </View>
  );

  const block = ({ name, options, default: preset, description }: PropRow) => (
    <View key={name} style={[{ padding: theme.spacingXS, gap: theme.spacingXXS }, border]}>
      <Typography bold>{name}</Typography>
      {options ? <Typography type="bodySmall">Options: {options}</Typography> : null}
      {preset ? <Typography type="bodySmall">Default: {preset}</Typography> : null}
      <Typography>{description}</Typography>
    </View>
  );

  if (isNarrow) return <View style={[border, style]}>{propsCells.map(block)}</View>;
  return (
    <View style={[{ backgroundColor: theme.colorBase }, border, style]}>
      {row('header', ['Name', 'Options', 'Default', 'Description'], { height: 40, backgroundColor: theme.color1 })}
      {propsCells.map(({ name, options, default: preset, description }) =>
        row(name, [name, options || '-', preset || '-', description]),
      )}
    </View>
  );
};
