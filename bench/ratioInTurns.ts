const median = (numbers: number[]): number => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? NaN;

export const millisecondsOf = async (action: () => Promise<unknown>): Promise<number> => {
  const begin = performance.now();
  await action();
  return performance.now() - begin;
};

/** Lets two measurements take turns, so that a busy machine slows both alike. The first round only warms up. */
export const ratioInTurns = async (
  ours: () => Promise<number>,
  bare: () => Promise<number>,
  rounds = 9,
): Promise<number> => {
  const times: [number, number][] = [];
  for (let round = 0; round <= rounds; round += 1) times.push([await ours(), await bare()]);
  const counted = times.slice(1);
  return median(counted.map(([time]) => time)) / median(counted.map(([, time]) => time));
};
