/** The brand's bold font, for screens that the system or a package draws. Only iOS takes a font by its name. */
export const systemFont = (): { family: string } | undefined => undefined;
