/** Read at once: the first screens clear the browser's address. */
let link: string | null = globalThis.location ? location.pathname + location.search : null;

/** The link that opened the page: what stands in its address behind the host. */
export const launchLink = {
  read: (): string | null => link,
  clear: (): void => {
    link = null;
  },
};
