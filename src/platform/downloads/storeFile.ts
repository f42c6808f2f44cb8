import type { DownloadOutcome, DownloadRequest } from './types';

/** What a device does with a file that it has fetched. */
export interface Storage<Fetched> {
  fetch: (
    address: string,
    extension: string,
  ) => Promise<{ status: number; headers: Record<string, string>; file: Fetched }>;
  /** Copies the file into the user's downloads and tells where it is. */
  keep: (file: Fetched, name: string, type: string) => Promise<string>;
  show: (place: string, type: string) => Promise<unknown>;
  discard: (file: Fetched) => void;
}

/** A name may come from a server and must not lead into another folder. */
const lastSegment = (name: string | undefined): string | undefined => {
  const segment = name?.split(/[/\\]/).at(-1);
  return segment === '.' || segment === '..' ? undefined : segment;
};

const quotedName = (disposition: string | undefined) => /filename="([^"]*)"/.exec(disposition ?? '')?.[1];

/** Fetches a file into the user's downloads. Whatever the server answers in place of the file is stored nowhere. */
export const storeFile = async <Fetched>(
  { address, extension, fileName, openFile }: DownloadRequest,
  { fetch, keep, show, discard }: Storage<Fetched>,
  now: () => Date = () => new Date(),
): Promise<DownloadOutcome> => {
  try {
    const { status, headers, file } = await fetch(address, extension);
    try {
      if (status < 200 || status > 299) return 'unknown';
      // Android finds no app for "application/pdf; charset=UTF-8".
      const [type = ''] = (headers['Content-Type'] ?? headers['content-type'] ?? '').split(';');
      const name =
        lastSegment(fileName) ||
        lastSegment(quotedName(headers['Content-Disposition'])) ||
        `download_${now().toISOString()}.${extension}`;
      const place = await keep(file, name, type);
      if (openFile) await show(place, type).catch(() => {});
      return 'done';
    } finally {
      discard(file);
    }
  } catch {
    return 'unknown';
  }
};
