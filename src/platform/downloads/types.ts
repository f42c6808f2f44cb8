export interface DownloadRequest {
  address: string;
  /** The extension of the temporary file; also of the stored one when nothing else names it. */
  extension: string;
  /** Without it the server's name for the file counts. */
  fileName?: string;
  /** Shows the stored file with an app of the system. */
  openFile?: boolean;
}

export type DownloadOutcome = 'done' | 'no-file-access-permission' | 'unknown' | 'not-supported';
