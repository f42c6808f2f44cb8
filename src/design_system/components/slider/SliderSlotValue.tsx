import { View, type ViewProps } from 'react-native';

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
  return (
    <View
      {...view}
      style={[isVertical ? { alignItems: 'center' } : { flexDirection: 'row', alignItems: 'baseline' }, style]}
    >
      <Typography type="controlLarge" bold>
        {value}
      </Typography>
      {postfix ? (
        <Typography type="tiny" style={{ marginStart: theme.spacingXS / 2 }}>
          {postfix}
        </Typography>
      ) : null}
    </View>
  );
};
