const normalizeUrl = (url: string): string => url.replace(/\/$/, '');

export const urlsMatch = (one: string, other: string): boolean => normalizeUrl(one) === normalizeUrl(other);

/** The host of an address, with its port; empty when there is none. An address may lack its "https://". */
export const getDomainFromUrl = (url: string): string => {
  const address = url.trim().replace(/^https?:\/\//i, '');
  return /^[^/?#]*/.exec(address)?.[0] ?? '';
};
