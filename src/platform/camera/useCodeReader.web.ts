import reader from 'zxing-wasm/reader/zxing_reader.wasm';

import { useLater } from '../later_code/useLater';

// The camera's library imports it late, too: a plain import would add it to the code that every screen waits for.
const loadReader = async () => {
  const library = await import('barcode-detector');
  library.prepareZXingModule({
    overrides: { locateFile: (path: string, prefix: string) => (path.endsWith('.wasm') ? reader : prefix + path) },
  });
  return library;
};

/** A browser without a reader of its own gets ours; else the library would load one from a stranger's server. */
export const useCodeReader = (): { isReady: boolean } => ({ isReady: useLater(loadReader) !== undefined });
