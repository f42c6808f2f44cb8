import { openURL } from '../links/openURL';
import type { DownloadOutcome, DownloadRequest } from './types';

/** The system's browser shows the file and lets the user keep it. */
export const downloadFile = async ({ address }: DownloadRequest): Promise<DownloadOutcome> => {
  try {
    await openURL(address);
    return 'done';
  } catch {
    return 'not-supported';
  }
};
