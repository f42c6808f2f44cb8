import { format } from 'node:util';

/**
 * Warnings that say nothing about the app: answers come when they come, not within `act`; the payment library has deep
 * imports; no view has a handle here; a busy machine is slow.
 */
const HARMLESS = /act\(|^Deep imports|scrollable node handle|^\w+Middleware took \d+ms/;

/** The returned function gives the warnings and errors since its last call. */
export const watchConsole = (): (() => string[]) => {
  const complaints: string[] = [];
  jest.spyOn(console, 'debug').mockImplementation();
  for (const level of ['error', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation((...words: unknown[]) => {
      if (!HARMLESS.test(String(words[0]))) complaints.push(format(...words));
    });
  }
  return () => complaints.splice(0);
};
