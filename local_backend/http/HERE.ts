/**
 * The start of every link to this backend. When an answer is sent, the address that its reader uses takes its place: a
 * phone in the same network uses another one than the browser on this machine.
 */
export const HERE = 'http://this.backend';

/** Also replaces it where the link stands inside another link. */
export const withOrigin = (text: string, origin: string): string =>
  text.replaceAll(HERE, origin).replaceAll(encodeURIComponent(HERE), encodeURIComponent(origin));
