/** kWh; below 0 when more was used than the plan allows, but never "-0". */
export const getRemainingAllowance = (allowance: number, usage: number): number =>
  Number((allowance - usage).toFixed(2)) || 0;
