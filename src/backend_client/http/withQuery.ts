/**
 * Adds parameters to an address as its query. Lists are first spread into one `name[]` pair per
 * element, then null and undefined are dropped, inside lists too, and the rest is encoded, with a
 * few signs left readable and spaces sent as `+`.
 */
const encoded = (text: string): string =>
  encodeURIComponent(text)
    .replaceAll('%3A', ':')
    .replaceAll('%24', '$')
    .replaceAll('%2C', ',')
    .replaceAll('%5B', '[')
    .replaceAll('%5D', ']')
    .replaceAll('%20', '+');

/** A record travels as JSON text. */
const textOf = (value: unknown): string => (typeof value === 'string' ? value : JSON.stringify(value));

/** { page: 2, plug_type: ["A", "B"], limit: undefined } → "page=2&plug_type[]=A&plug_type[]=B" */
const queryText = (params: Readonly<Record<string, unknown>>): string =>
  Object.entries(params)
    .flatMap(([name, value]): [string, unknown][] =>
      Array.isArray(value) ? value.map((element: unknown) => [`${name}[]`, element]) : [[name, value]],
    )
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encoded(name)}=${encoded(textOf(value))}`)
    .join('&');

export const withQuery = (address: string, params: Readonly<Record<string, unknown>> = {}): string => {
  const query = queryText(params);
  // An empty list leaves no pair either, and the address gets no bare `?`.
  if (query === '') return address;
  return `${address}${address.includes('?') ? '&' : '?'}${query}`;
};
