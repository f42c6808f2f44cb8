import { readFileSync } from 'node:fs';

const POST_SCRIPT_NAME = 6;
const OLD_MACINTOSH = 1;

/** The name inside a font's file, by which iOS knows the font. */
export const innerNameOf = (file: string): string => {
  const font = readFileSync(file);
  const short = (at: number) => font.readUInt16BE(at);
  const entries = (count: number, start: number, size: number) =>
    Array.from({ length: count }, (_, index) => start + index * size);

  const table = entries(short(4), 12, 16).find((at) => font.toString('latin1', at, at + 4) === 'name');
  if (table === undefined) throw new Error(`${file} has no names`);
  const names = font.readUInt32BE(table + 8);
  const name = entries(short(names + 2), names + 6, 12).find((at) => short(at + 6) === POST_SCRIPT_NAME);
  if (name === undefined) throw new Error(`${file} has no PostScript name`);

  const start = names + short(names + 4) + short(name + 10);
  const letters = font.subarray(start, start + short(name + 8));
  return short(name) === OLD_MACINTOSH ? letters.toString('latin1') : Buffer.from(letters).swap16().toString('utf16le');
};
