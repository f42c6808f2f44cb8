/** Undefined where the text is no address. */
export const readAddress = (address: string | URL): URL | undefined => {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};
