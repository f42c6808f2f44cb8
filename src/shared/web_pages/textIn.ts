import { isRecord } from '@/app/cache/isRecord';

/** The text under this name in a page's message; undefined where there is none. */
export const textIn = (content: unknown, name: string): string | undefined => {
  const found = isRecord(content) ? content[name] : undefined;
  return typeof found === 'string' ? found : undefined;
};
