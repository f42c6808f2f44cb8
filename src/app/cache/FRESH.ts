/** For a read that asks the backend whatever the cache holds, and keeps nothing alive. */
export const FRESH = { forceRefetch: true, subscribe: false } as const;
