import { Path, Svg } from 'react-native-svg';

import { useTheme } from '../../theme/useTheme';

/** Points from the label down to its thumb, and joins the box without a line. */
export const LabelArrow = () => {
  const { theme } = useTheme();
  return (
    <Svg width={16} height={14} style={{ marginTop: -1 }}>
      <Path d="M0,0H16L8,14Z" fill={theme.color3} />
      <Path d="M0,-3H16L8,11Z" fill={theme.color1} />
    </Svg>
  );
};
