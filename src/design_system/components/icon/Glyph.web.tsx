import { glyphs, type GlyphName } from '../../glyphs/glyphs';

interface Props {
  name: GlyphName;
  size: number;
  color: string;
}

/** The browser's own element: a list draws hundreds of them. */
export const Glyph = ({ name, size, color }: Props) => (
  <svg width={size} height={size} viewBox="0 0 256 256" fill={color} aria-hidden>
    <path d={glyphs[name]} />
  </svg>
);
