import { isRecord } from '@/app/cache/isRecord';
import { isHttpError } from '@/backend_client';
import type { CrashReport } from '@/platform/crash_reports/types';

/** Lost networks, refused requests and phones without a map app are no faults of ours. */
export const shouldSendCrashReport = ({ cause, messages }: CrashReport): boolean => {
  if (isHttpError(cause) && (cause.response?.status ?? 0) < 500) return false;
  if (messages.some((message) => message.includes('Unable to open URL: maps://'))) return false;
  return !isRecord(cause) || cause.code !== 'ECONNABORTED';
};
