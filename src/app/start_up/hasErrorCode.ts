import type { BootstrapErrorCode } from '@/app/first_reads/BootstrapErrorCode';

/** Of several failed steps users are told the one with the lowest code. */
export const hasErrorCode = (failed: Iterable<BootstrapErrorCode | undefined>): BootstrapErrorCode | undefined =>
  [...failed].filter((code) => code !== undefined).sort((one, other) => one - other)[0];
