/** Nothing where it is no address. */
export const readAddress = (address: string | URL): URL | undefined => {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};
