import { openURL } from '../links/openURL';
import { storeFile, type Storage } from './storeFile';
import type { DownloadOutcome, DownloadRequest } from './types';

const storage: Storage<Blob> = {
  async fetch(address) {
    const answer = await fetch(address);
    const disposition = answer.headers.get('Content-Disposition');
    return {
      status: answer.status,
      headers: {
        'Content-Type': answer.headers.get('Content-Type') ?? '',
        ...(disposition && { 'Content-Disposition': disposition }),
      },
      file: await answer.blob(),
    };
  },
  keep(file, name) {
    const link = document.createElement('a');
    link.href = URL.createObjectURL(file);
    link.download = name;
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
    return Promise.resolve(name);
  },
  // The browser's own list of downloads shows the file.
  show: () => Promise.resolve(),
  discard: () => {},
};

/** Files of other hosts can't be read from here, as a rule: the browser opens them by itself. */
const isOurs = (address: string): boolean => new URL(address, location.href).origin === location.origin;

export const downloadFile = async (request: DownloadRequest): Promise<DownloadOutcome> => {
  try {
    if (isOurs(request.address)) return await storeFile(request, storage);
    await openURL(request.address);
    return 'done';
  } catch {
    return 'not-supported';
  }
};
