import { getRemainingAllowance } from './getRemainingAllowance';

test.each([
  [10, 3.333, 6.67],
  [100, 150, -50],
  [50, 49.996, 0],
  [50, 50.004, 0],
])('%d kWh less %d are %d', (allowance, usage, rest) => {
  expect(getRemainingAllowance(allowance, usage)).toBe(rest);
});
