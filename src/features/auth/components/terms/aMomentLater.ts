/** Runs once the screens have moved: rendering them anew would interrupt their movement. */
export const aMomentLater = (run: () => void): void => void setTimeout(run, 100);
