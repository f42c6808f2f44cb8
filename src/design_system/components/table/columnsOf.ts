/** One list for each column, with its header first. Every row must be as long as `headers`. */
export const columnsOf = (headers: readonly string[], rows: readonly (readonly string[])[]): string[][] => {
  if (headers.length === 0) return [];
  for (const row of rows) {
    if (row.length !== headers.length) {
      throw new Error(`Mismatching Table headers and rows for row: ${JSON.stringify(row)}`);
    }
  }
  return headers.map((header, index) => [header, ...rows.map((row) => row[index] ?? '')]);
};
