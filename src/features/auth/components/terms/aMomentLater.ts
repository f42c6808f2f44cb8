/** When the screens have moved: what draws them anew would break their movement off. */
export const aMomentLater = (run: () => void): void => void setTimeout(run, 100);
