/** Phones look up by themselves what a face has no glyph for. */
export const withFallbackFonts = (face: string): string => face;
