import { Path, Svg } from 'react-native-svg';

import { useTheme } from '../../theme/useTheme';

/** An arrow from the label down to its thumb, drawn so that no line parts it from the label's box. */
export const LabelArrow = () => {
  const { theme } = useTheme();
  return (
    <Svg width={16} height={14} style={{ marginTop: -1 }}>
      <Path d="M0,0H16L8,14Z" fill={theme.color3} />
      <Path d="M0,-3H16L8,11Z" fill={theme.color1} />
    </Svg>
  );
};
