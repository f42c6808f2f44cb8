import type { TextKey } from '@/app/localisation/TextKey';
import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert } from '@/design_system';
import { useAnnouncement } from '@/shared/forms/useAnnouncement';

import { explainFailure } from '../../data/explainFailure';

interface Props {
  /** Without an error nothing is shown. */
  error: unknown;
  title?: TextKey;
}

/** Why a request failed: in the backend's words where it has some. */
export const FailureAlert = ({ error, title = 'rfids:titles.error' }: Props) => {
  const { t } = useTranslation();
  const message = error ? explainFailure(error, t('common:generic-error.message')) : undefined;
  useAnnouncement(message);
  return message ? <Alert type="danger" title={t(title)} message={message} /> : null;
};
