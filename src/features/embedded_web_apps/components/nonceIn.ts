/** The code that a sign-up page sends to the app, as `{"nonce":…}`. */
export const nonceIn = (content: unknown): string | undefined => {
  const { nonce } = Object(content) as { nonce?: unknown };
  return typeof nonce === 'string' || typeof nonce === 'number' ? String(nonce) : undefined;
};
