import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const asBrotli = promisify(brotliCompress);
const asGzip = promisify(gzip);

export type Encoding = 'br' | 'gzip';

/** The best encoding that the reader accepts. */
export const encodingFor = (accepted: string | string[] | undefined): Encoding | null => {
  const names = String(accepted ?? '')
    .split(',')
    .filter((each) => !/;\s*q=0(\.0*)?\s*$/.test(each))
    .map((each) => each.split(';')[0]?.trim());
  if (names.includes('br')) return 'br';
  return names.includes('gzip') ? 'gzip' : null;
};

/** "small" is for files that are kept: it takes longer. */
export const compress = (bytes: Buffer, encoding: Encoding, effort: 'quick' | 'small'): Promise<Buffer> =>
  encoding === 'br'
    ? asBrotli(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: effort === 'quick' ? 4 : 9 } })
    : asGzip(bytes, { level: effort === 'quick' ? 4 : 9 });
