/** How much of the whole span lies between each time and the next; all of it when they are one and the same. */
export const calculateTimestampIntervalPercentages = (times: readonly (Date | number)[]): number[] => {
  const sorted = times.map(Number).sort((a, b) => a - b);
  const span = (sorted.at(-1) ?? 0) - (sorted[0] ?? 0);
  if (span === 0) return [100];
  return sorted.slice(1).map((time, index) => ((time - (sorted[index] ?? time)) / span) * 100);
};
