import { useTranslation } from '@/app/localisation/useTranslation';
import { useOneAtATime } from '@/app/state/useOneAtATime';
import { useToast } from '@/design_system';
import { useLazyGetExportUrlQuery } from '@/features/profile/data/ProfileEndpoints';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';
import { Extensions, useDownload } from '@/shared/web_pages/useDownload';

/** Downloads all that the operator knows of the user. */
export const useExportUserData = () => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const { formatDate } = useDateTimeFormat();
  const { fromUrl, isDownloading } = useDownload();
  const [getExportUrl, { isFetching }] = useLazyGetExportUrlQuery();

  const alone = useOneAtATime();

  const exportData = async (): Promise<void> => {
    // A slash would make a folder of the day and month.
    const fileName = `profile_${formatDate(new Date()).replaceAll('/', '-')}.${Extensions.YAML}`;
    const { data: address, isSuccess } = await getExportUrl();
    if (isSuccess) await fromUrl(address, { extension: Extensions.YAML, openFile: true, fileName });
    else showErrorToast(t('downloads:file.error.unknown'));
  };

  return { isLoading: isFetching || isDownloading, handleExportData: () => alone(exportData) };
};
