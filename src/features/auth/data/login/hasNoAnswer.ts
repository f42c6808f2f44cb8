import { isRecord } from '@/app/cache/isRecord';

/** A request went out and nothing came back. */
export const hasNoAnswer = (error: unknown): boolean => isRecord(error) && 'code' in error && !error.response;
