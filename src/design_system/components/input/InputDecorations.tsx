import { View } from 'react-native';

import type { GlyphName } from '../../glyphs/glyphs';
import { useTheme } from '../../theme/useTheme';
import { Icon } from '../icon/Icon';
import { Typography } from '../typography/Typography';
import { SecretToggle } from './SecretToggle';

interface Props {
  icon?: GlyphName;
  success: boolean;
  suffixText?: string;
  /** Points from the field's end to the suffix. */
  suffixEnd: number;
  onSuffixWidth: (width: number) => void;
  /** Only for fields that take a secret. */
  secret?: { hidden: boolean; onToggle: () => void };
}

const EDGE = 8;

/** What stands inside a field at its end. */
export const InputDecorations = ({ icon, success, suffixText, suffixEnd, onSuffixWidth, secret }: Props) => {
  const { theme } = useTheme();
  const hasMark = icon !== undefined || success;
  return (
    <>
      {secret && <SecretToggle {...secret} end={hasMark ? 36 : EDGE} />}
      {hasMark && (
        <View pointerEvents="none" style={{ position: 'absolute', end: EDGE, top: icon ? 6 : 12 }}>
          {icon ? <Icon size="M" icon={icon} /> : <Icon icon="check-bold" iconColor={theme.colorSuccess} />}
        </View>
      )}
      {suffixText ? (
        <View
          pointerEvents="none"
          onLayout={({ nativeEvent }) => onSuffixWidth(nativeEvent.layout.width)}
          style={{ position: 'absolute', end: suffixEnd, top: 0, bottom: 0, justifyContent: 'center' }}
        >
          <Typography>{suffixText}</Typography>
        </View>
      ) : null}
    </>
  );
};
