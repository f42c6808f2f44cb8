/** One list for each header, the header first. A row of another length is a fault of the caller. */
export const columnsOf = (headers: readonly string[], rows: readonly (readonly string[])[]): string[][] => {
  if (headers.length === 0) return [];
  for (const row of rows) {
    if (row.length !== headers.length) {
      throw new Error(`Mismatching Table headers and rows for row: ${JSON.stringify(row)}`);
    }
  }
  return headers.map((header, index) => [header, ...rows.map((row) => row[index] ?? '')]);
};
