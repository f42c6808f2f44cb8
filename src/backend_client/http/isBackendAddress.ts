const isFullAddress = (address: string): boolean => /^([a-z][a-z\d+.-]*:)?\/\//i.test(address);

/** "https://host:8080/path" → "https://host:8080" */
const originOf = (address: string): string | undefined =>
  /^[a-z][a-z\d+.-]*:\/\/[^/?#\\]+/i.exec(address)?.[0].toLowerCase();

/** Whether an address leads to the server of `backend`: a path does, a full address only when it names that server. */
export const isBackendAddress = (address: string, backend: string): boolean =>
  !isFullAddress(address) || originOf(address) === originOf(backend);
