/**
 * Start of every link to this backend. On its way out it becomes the address under which the reader found us: a phone
 * in the same network uses another one than the browser beside the server.
 */
export const HERE = 'http://this.backend';

/** Also where the link stands inside another one. */
export const withOrigin = (text: string, origin: string): string =>
  text.replaceAll(HERE, origin).replaceAll(encodeURIComponent(HERE), encodeURIComponent(origin));
