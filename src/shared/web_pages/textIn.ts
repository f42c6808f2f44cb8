import { isRecord } from '@/app/cache/isRecord';

/** A text that a page's message holds under this name. */
export const textIn = (content: unknown, name: string): string | undefined => {
  const found = isRecord(content) ? content[name] : undefined;
  return typeof found === 'string' ? found : undefined;
};
