/** Waits before a retry: `factor` seconds before the first, growing by as much with each. */
export const rtkBackoff =
  (factor = 1) =>
  (retry: number, maxRetries: number): Promise<void> =>
    new Promise((resolve) => setTimeout(resolve, Math.min(retry, maxRetries) * factor * 1000));
