import Svg, { Path } from 'react-native-svg';

import { useTheme } from '@/design_system';
import { type GlyphName, glyphs } from '@/design_system/glyphs/glyphs';

/** A glyph in place of a logo, in the same size. */
export const GlyphPicture = ({ glyph }: { glyph: GlyphName }) => {
  const { theme } = useTheme();
  return (
    <Svg width={24} height={24} viewBox="0 0 256 256" aria-hidden>
      <Path d={glyphs[glyph]} fill={theme.colorTextNormal} />
    </Svg>
  );
};
