import type { TextProps } from 'react-native';

import { legibleOn } from '../../theme/legibleOn';
import { useTheme } from '../../theme/useTheme';
import { Typography } from '../typography/Typography';

/** Says what is wrong with a control's value. */
export const FieldMessage = ({ style, ...text }: TextProps) => {
  const { theme } = useTheme();
  const look = { marginStart: theme.spacingXS, color: legibleOn(theme.color2, theme.colorDanger) };
  return <Typography type="tiny" role="alert" {...text} style={[look, style]} />;
};
