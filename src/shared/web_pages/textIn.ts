/** A text that a page's message holds under this name. */
export const textIn = (content: unknown, name: string): string | undefined => {
  if (typeof content !== 'object' || content === null) return undefined;
  const found = (content as Record<string, unknown>)[name];
  return typeof found === 'string' ? found : undefined;
};
