import { ScrollView, View, type ViewProps } from 'react-native';

import { isTablet } from '@/platform/device/operatingSystem';

import { useTheme } from '../../theme/useTheme';
import { Typography } from '../typography/Typography';
import { columnsOf } from './columnsOf';

interface Props extends Omit<ViewProps, 'children'> {
  headers: readonly string[];
  /** Each with one text for every header, in the headers' order. */
  rows: readonly (readonly string[])[];
}

export const Table = ({ headers, rows, style, ...view }: Props) => {
  const { theme } = useTheme();
  const cell = isTablet ? { padding: theme.spacingS, minHeight: 40 } : { padding: theme.spacingXS };
  const columns = columnsOf(headers, rows).map((texts, column) => (
    <View key={column} style={isTablet && { flex: 1, minWidth: 0 }}>
      {texts.map((text, index) => (
        <View key={index} style={cell}>
          <Typography type="bodySmall" bold={index > 0} style={index === 0 && { color: theme.colorTextMuted }}>
            {text}
          </Typography>
        </View>
      ))}
    </View>
  ));

  return (
    <View
      {...view}
      style={[
        {
          flexDirection: 'row',
          width: isTablet ? '100%' : undefined,
          backgroundColor: theme.color1,
          borderRadius: theme.roundnessBorderRadius,
        },
        style,
      ]}
    >
      {isTablet ? columns : <ScrollView horizontal>{columns}</ScrollView>}
    </View>
  );
};
