const canParse = (address: string): boolean => {
  try {
    return new URL(address).host !== '';
  } catch {
    return false;
  }
};

/** An address that may be opened although it comes from outside: other schemes start programs. */
export const isWebAddress = (address: unknown): address is string =>
  typeof address === 'string' && /^https?:\/\/[^/]/i.test(address) && canParse(address);
