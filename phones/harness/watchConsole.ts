import { format } from 'node:util';

/**
 * Real answers come when they come, not within `act`; the payment library imports deeply; no view has a handle here; a busy
 * machine is slow.
 */
const HARMLESS = /act\(|^Deep imports|scrollable node handle|^\w+Middleware took \d+ms/;

/** Returns a function that hands over the warnings and errors since it was last called. */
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
