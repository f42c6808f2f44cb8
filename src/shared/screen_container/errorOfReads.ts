interface Read {
  isError: boolean;
  /** An answer that is there stays on screen when a later read fails. */
  data?: unknown;
  refetch: () => unknown;
}

/** A screen's error page for several reads; its retry repeats those that failed. */
export const errorOfReads = (...reads: Read[]) => {
  const failed = reads.filter(({ isError, data }) => isError && data === undefined);
  return { show: failed.length > 0, onErrorRetry: () => failed.forEach(({ refetch }) => void refetch()) };
};
