/** What stands in the address behind the page's host. */
export const readLaunchLink = async (): Promise<string | null> => location.pathname + location.search;

/** In a browser another link loads the page anew. */
export const onIncomingLink = (_listener: (link: string) => void) => (): void => undefined;
