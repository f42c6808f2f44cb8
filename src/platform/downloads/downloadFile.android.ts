/*
 * Fetches a file into a temporary cache file, which `storeFile` then has copied into the Download
 * collection, opened if asked for, and deleted. Where the system demands it, the write permission
 * is settled before anything is fetched.
 */
import { Platform } from 'react-native';
import BlobUtil, { type FetchBlobResponse } from 'react-native-blob-util';

import { storeFile, type Storage } from './storeFile';
import type { DownloadOutcome, DownloadRequest } from './types';
import { checkWritePermission } from './writePermission';

/** From this version on an app may add to the user's downloads without asking. */
const ANDROID_10 = 29;

const storage: Storage<FetchBlobResponse> = {
  async fetch(address, extension) {
    const file = await BlobUtil.config({ fileCache: true, appendExt: extension }).fetch('GET', address);
    const { status, headers } = file.info() as { status: number; headers: Record<string, string> };
    return { status, headers, file };
  },
  keep: (file, name, mimeType) =>
    BlobUtil.MediaCollection.copyToMediaStore({ name, parentFolder: '', mimeType }, 'Download', file.path()),
  show: (place, type) => BlobUtil.android.actionViewIntent(place.replace('file://', ''), type),
  // Nobody waits for this deletion, so its failure has to be swallowed here or it would surface as
  // an unhandled rejection.
  discard: (file) => void BlobUtil.fs.unlink(file.path()).catch(() => {}),
};

export const downloadFile = async (request: DownloadRequest): Promise<DownloadOutcome> => {
  // From 29 on the left side is already true and the user sees no question.
  const isAllowed = Number(Platform.Version) >= ANDROID_10 || (await checkWritePermission());
  return isAllowed ? storeFile(request, storage) : 'no-file-access-permission';
};
