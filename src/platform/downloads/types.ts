export interface DownloadRequest {
  address: string;
  /** Of the temporary file, and of the stored one when nobody names it. */
  extension: string;
  /** Else the server's name counts. */
  fileName?: string;
  /** Shows the stored file with an app of the system. */
  openFile?: boolean;
}

export type DownloadOutcome = 'done' | 'no-file-access-permission' | 'unknown' | 'not-supported';
