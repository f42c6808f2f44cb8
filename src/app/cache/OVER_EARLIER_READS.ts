/**
 * For a list that a change has just altered: the answer to a read that was under way doesn't know of the change, and
 * would bring a deleted row back. `upsertQueryEntries([entry], OVER_EARLIER_READS)`
 */
export const OVER_EARLIER_READS = { ignoreEarlierFetches: true, keepRequestState: true } as const;
