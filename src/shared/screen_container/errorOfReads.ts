interface Read {
  isError: boolean;
  refetch: () => unknown;
}

/** A screen's error page for several reads; its retry repeats those that failed. */
export const errorOfReads = (...reads: Read[]) => {
  const failed = reads.filter(({ isError }) => isError);
  return { show: failed.length > 0, onErrorRetry: () => failed.forEach(({ refetch }) => void refetch()) };
};
