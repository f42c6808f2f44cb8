/**
 * Letters within which no line may end: no hyphen or slash, no script that is written without blanks, and of the blanks
 * only those that keep an amount and its currency together.
 */
export const WORD =
  /(?:[^\s\-‐–/\u200b\u0e00-\u0eff\u1000-\u109f\u1780-\u17ff\u2e80-\ud7ff\uf900-\uffef]|[\u00a0\u202f])+/g;

const startOf = (line: string) => line.match(WORD)?.find((word) => line.startsWith(word)) ?? '';

/** How much of a word has found room on a line of its own, where a line ends within the word. */
export const brokenPart = (lines: readonly string[]): number | undefined => {
  for (const [index, line] of lines.entries()) {
    const rest = startOf(lines[index + 1] ?? '');
    if (line && rest && startOf(line) === line) return line.length / (line.length + rest.length);
  }
  return undefined;
};
