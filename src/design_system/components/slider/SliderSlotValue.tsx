import { View, type ViewProps } from 'react-native';

import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';

import { useTheme } from '../../theme/useTheme';
import { Typography } from '../typography/Typography';

interface Props extends Omit<ViewProps, 'children'> {
  value: string | number;
  /** The unit, small. */
  postfix?: string;
  /** The unit goes below the value. */
  isVertical?: boolean;
}

/** A value with its unit, made for the label above a slider's thumb. */
export const SliderSlotValue = ({ value, postfix, isVertical = false, style, ...view }: Props) => {
  const { theme } = useTheme();
  // A unit in Latin letters stands to the right of its number in every language.
  const row = isRTLEnabled() && /^[a-z]/i.test(postfix ?? '') ? 'row-reverse' : 'row';
  return (
    <View
      {...view}
      style={[
        isVertical
          ? { alignItems: 'center' }
          : { flexDirection: row, alignItems: 'baseline', gap: theme.spacingXS / 2 },
        style,
      ]}
    >
      <Typography type="controlLarge" bold>
        {value}
      </Typography>
      {postfix ? <Typography type="tiny">{postfix}</Typography> : null}
    </View>
  );
};
