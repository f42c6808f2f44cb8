import { useState } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useToast } from '@/design_system';
import { downloadFile } from '@/platform/downloads/downloadFile';
import type { DownloadRequest } from '@/platform/downloads/types';
import { NOT_SUPPORTED } from '@/platform/links/openURL';

import { fileNameOf } from './fileNameOf';

export const Extensions = Object.freeze({ PDF: 'pdf', YAML: 'yaml' } as const);
export type Extensions = (typeof Extensions)[keyof typeof Extensions];

interface Options extends Omit<DownloadRequest, 'address'> {
  extension: Extensions;
}

/** Downloads files for the user to keep. `fromUrl` itself tells them how it went. */
export const useDownload = () => {
  const { t } = useTranslation();
  const { showSuccessToast, showErrorToast } = useToast();
  const [isDownloading, setIsDownloading] = useState(false);

  const fromUrl = async (address: string, options: Options): Promise<void> => {
    setIsDownloading(true);
    const outcome = await downloadFile({ ...options, address });
    setIsDownloading(false);
    if (outcome === 'done') showSuccessToast(t('downloads:file.success.downloaded'));
    else showErrorToast(outcome === 'not-supported' ? NOT_SUPPORTED : t(`downloads:file.error.${outcome}`));
  };

  const openPdf = (address: string): Promise<void> =>
    fromUrl(address, { extension: Extensions.PDF, openFile: true, fileName: fileNameOf(address) });

  return { fromUrl, openPdf, isDownloading };
};
