import type { ReactElement, ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewProps, type ViewStyle } from 'react-native';

import { isTablet } from '@/platform/device/operatingSystem';

import { useTheme } from '../../theme/useTheme';
import { Typography } from '../typography/Typography';

/** A label and its value; texts get the list's own look, anything else is drawn as it is. */
export interface TableListEntry {
  header: ReactNode;
  text?: ReactNode;
  /** In place of `text`: a component that draws nothing but text, and updates it by itself. */
  liveText?: ReactElement;
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  textTestID?: string;
}

interface Props extends Omit<ViewProps, 'children'> {
  rows: readonly TableListEntry[];
}

/** The least width of a card: where four cards share a line, long words would break otherwise. */
const MIN_WIDTH = 150;

/** Pairs of label and value: rows on a phone, cards on a tablet. */
export const TableList = ({ rows, style, ...view }: Props) => {
  const { theme } = useTheme();
  const surface = { backgroundColor: theme.color1, borderRadius: theme.roundnessBorderRadius };
  const looks = isTablet
    ? {
        list: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacingS } as const,
        entry: {
          flexGrow: 1,
          flexShrink: 0,
          flexBasis: '23%',
          minWidth: MIN_WIDTH,
          padding: theme.spacingS,
          ...surface,
        } as const,
        header: { marginBottom: theme.spacingXS },
        text: undefined,
      }
    : {
        list: { width: '100%', ...surface } as const,
        entry: { flexDirection: 'row', justifyContent: 'space-between', padding: theme.spacingXS } as const,
        header: { marginEnd: theme.spacingXS, flexShrink: 1 },
        // Else a long e-mail address would leave the screen in a browser.
        text: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
      };

  return (
    <View {...view} style={[looks.list, style]}>
      {rows.map((row, index) => (
        <View key={index} style={[looks.entry, row.style]}>
          {typeof row.header === 'string' ? (
            <Typography type="bodySmall" bold={isTablet} style={[looks.header, row.headerStyle]}>
              {row.header}
            </Typography>
          ) : (
            row.header
          )}
          {row.liveText || typeof row.text === 'string' ? (
            <Typography
              type="bodySmall"
              bold={!isTablet}
              textAlign={isTablet ? 'left' : 'right'}
              style={[looks.text, row.textStyle]}
              testID={row.textTestID}
            >
              {row.liveText ?? row.text}
            </Typography>
          ) : (
            row.text
          )}
        </View>
      ))}
    </View>
  );
};
