import { memo, type ReactElement, type ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewProps, type ViewStyle } from 'react-native';

import { isTablet } from '@/platform/device/operatingSystem';

import { themedStyles } from '../../theme/themedStyles';
import { useTheme } from '../../theme/useTheme';
import { Typography } from '../typography/Typography';

/** A label and its value; texts get the list's own look, anything else is drawn as it is. */
export interface TableListEntry {
  header: ReactNode;
  text?: ReactNode;
  /** In place of `text`: a part that draws bare words, and changes them by itself. */
  liveText?: ReactElement;
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  textTestID?: string;
}

interface Props extends Omit<ViewProps, 'children'> {
  rows: readonly TableListEntry[];
}

/** Drawn again only when it changes: of a table that counts, that is a row or two. */
const Entry = memo(function Entry({ header, text, liveText, textTestID, ...styles }: TableListEntry) {
  const { theme } = useTheme();
  const look = looks(theme);
  return (
    <View style={[look.entry, styles.style]}>
      {typeof header === 'string' ? (
        <Typography type="bodySmall" bold={isTablet} style={[look.header, styles.headerStyle]}>
          {header}
        </Typography>
      ) : (
        header
      )}
      {liveText || typeof text === 'string' ? (
        <Typography
          type="bodySmall"
          bold={!isTablet}
          textAlign={isTablet ? 'left' : 'right'}
          style={[look.text, styles.textStyle]}
          testID={textTestID}
        >
          {liveText ?? text}
        </Typography>
      ) : (
        text
      )}
    </View>
  );
});

/** Pairs of label and value: rows on a phone, cards on a tablet. */
export const TableList = ({ rows, style, ...view }: Props) => (
  <View {...view} style={[looks(useTheme().theme).list, style]}>
    {rows.map((row, index) => (
      <Entry key={index} {...row} />
    ))}
  </View>
);

const looks = themedStyles((theme) => {
  const surface = { backgroundColor: theme.color1, borderRadius: theme.roundnessBorderRadius };
  return isTablet
    ? {
        list: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacingS },
        entry: { flexGrow: 1, flexShrink: 0, flexBasis: '23%', padding: theme.spacingS, ...surface },
        header: { marginBottom: theme.spacingXS },
        text: {},
      }
    : {
        list: { width: '100%', ...surface },
        entry: { flexDirection: 'row', justifyContent: 'space-between', padding: theme.spacingXS },
        header: { marginEnd: theme.spacingXS, flexShrink: 1 },
        text: { flexGrow: 1, flexShrink: 1 },
      };
});
