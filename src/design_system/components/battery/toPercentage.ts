/** The charge as a number; null when it isn't known. */
export const toPercentage = (charge: number | string | null | undefined): number | null => {
  if (charge === null || charge === undefined || charge === '') return null;
  const percentage = Number(charge);
  return Number.isNaN(percentage) ? null : percentage;
};
