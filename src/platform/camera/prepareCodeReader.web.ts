import { prepareZXingModule } from 'barcode-detector';
import reader from 'zxing-wasm/reader/zxing_reader.wasm';

/** A browser without a reader of its own gets ours; left alone, it would fetch one from a stranger. */
export const prepareCodeReader = (): void =>
  prepareZXingModule({
    overrides: { locateFile: (path: string, prefix: string) => (path.endsWith('.wasm') ? reader : prefix + path) },
  });
