/** Options of a read that asks the backend whatever the cache holds, and doesn't subscribe to the answer. */
export const FRESH = { forceRefetch: true, subscribe: false } as const;
