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
  // The browser's own list of downloads does.
  show: () => Promise.resolve(),
  discard: () => {},
};

export const downloadFile = (request: DownloadRequest): Promise<DownloadOutcome> => storeFile(request, storage);
