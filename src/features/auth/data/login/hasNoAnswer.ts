import { isRecord } from '@/app/cache/isRecord';

/** Whether a request went out and no answer came back. */
export const hasNoAnswer = (error: unknown): boolean => isRecord(error) && 'code' in error && !error.response;
