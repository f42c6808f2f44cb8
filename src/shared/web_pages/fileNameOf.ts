/** The last segment of the path: a signed address carries its signature in the query. */
export const fileNameOf = (address: string): string | undefined =>
  address
    .replace(/[?#].*/s, '')
    .split('/')
    .at(-1);
