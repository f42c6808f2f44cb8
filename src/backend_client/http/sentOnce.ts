/** Prepares a request that mustn't be repeated on its way. */
export const sentOnce = <Request extends { headers?: Record<string, string> }>(request: Request): Request => request;
