/** Until the face has come, and for scripts that it lacks, a browser would take its serif font. */
export const withFallbackFonts = (face: string): string => `${face}, System`;
