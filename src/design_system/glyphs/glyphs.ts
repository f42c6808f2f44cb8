import { ownGlyphs } from './ownGlyphs';
import packagedGlyphs from './packagedGlyphs.json';

/**
 * Path data by name, in a square of 256. `scripts/add_glyphs.ts` brings more of the package's;
 * a name may end in the weight: "-thin", "-light", "-bold", "-fill" (solid).
 */
export const glyphs = { ...packagedGlyphs, ...ownGlyphs };

export type GlyphName = keyof typeof glyphs;
