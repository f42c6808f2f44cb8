import { useTranslation } from '@/app/localisation/useTranslation';
import { selectIsOffline } from '@/app/state/genericAppState';
import { useAppSelector } from '@/app/state/hooks';
import { ErrorAlertContainer } from '@/shared/screen_container/ErrorAlertContainer';

/** Tells that there is no network. Once closed, the alert stays away until the next time offline. */
export const ConnectionAlert = () => {
  const { t } = useTranslation();
  if (!useAppSelector(selectIsOffline)) return null;
  return (
    <ErrorAlertContainer
      alerts={[{ title: t('connection-error:title'), message: t('connection-error:description') }]}
    />
  );
};
