/** A phone has all of its release's code. */
export const isReleaseGone = (): Promise<boolean> => Promise.resolve(false);
