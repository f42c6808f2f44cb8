import { Path, Svg } from 'react-native-svg';

import { glyphs, type GlyphName } from '../../glyphs/glyphs';

interface Props {
  name: GlyphName;
  size: number;
  color: string;
}

export const Glyph = ({ name, size, color }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 256 256">
    <Path d={glyphs[name]} fill={color} />
  </Svg>
);
