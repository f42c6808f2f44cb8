/** Whether an address leads to the backend at `host`: a path does, a full address only below that host. */
export const isBackendAddress = (address: string, host: string): boolean =>
  !/^([a-z][a-z\d+.-]*:)?\/\//i.test(address) || address.startsWith(`${host}/`);
