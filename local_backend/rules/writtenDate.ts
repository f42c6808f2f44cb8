/** For records whose dates the app shows as they stand: "16 Dec 2026". */
export const writtenDate = (time: number): string =>
  new Date(time).toLocaleDateString('en-GB', { dateStyle: 'medium' });
