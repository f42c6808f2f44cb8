import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native';

import { Typography } from '../../components/typography/Typography';
import { useTheme } from '../../theme/useTheme';
import type { PropRow } from '../DocPageRecord';

interface Props {
  propsCells: readonly PropRow[];
  style?: StyleProp<ViewStyle>;
}

/** Below this width the columns would break within words: the table scrolls sideways instead. */
const LEAST_WIDTH = 560;

export const APITable = ({ propsCells, style }: Props) => {
  const { theme } = useTheme();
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

  return (
    <ScrollView horizontal style={style} contentContainerStyle={{ flexGrow: 1 }}>
      <View style={[{ flexGrow: 1, width: LEAST_WIDTH, backgroundColor: theme.colorBase }, border]}>
        {row('header', ['Name', 'Options', 'Default', 'Description'], { height: 40, backgroundColor: theme.color1 })}
        {propsCells.map(({ name, options, default: preset, description }) =>
          row(name, [name, options || '-', preset || '-', description]),
        )}
      </View>
    </ScrollView>
  );
};
