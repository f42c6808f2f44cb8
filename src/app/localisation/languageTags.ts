/** Shown when nothing is chosen, and the last place where every text is looked for. */
export const DEFAULT_LANGUAGE = 'en';

/** Between a language and the operator whose wording it carries: "de-x-pelumo". */
export const TENANT_SLANG_SUFFIX = '-x-';

export interface AppLanguage {
  withoutDialect: string;
  withDialect: string;
  hasTenantSuffix: boolean;
}

const parseAppLanguage = (tag: string): AppLanguage => {
  const end = tag.indexOf(TENANT_SLANG_SUFFIX);
  return { withoutDialect: end < 0 ? tag : tag.slice(0, end), withDialect: tag, hasTenantSuffix: end >= 0 };
};

/** The backend knows languages, not the operators' wordings of them. */
export const toServerLanguage = (tag: string): string => parseAppLanguage(tag).withoutDialect;

/** "da-DK-x-kyv" → "da-DK-x-kyv", "da", "da-DK", "en": the first of them that holds a text wins. */
export const lookUpOrder = (tag: string): string[] => {
  const language = tag.split('-', 1)[0] ?? tag;
  return [...new Set([tag, language, toServerLanguage(tag), DEFAULT_LANGUAGE])];
};
