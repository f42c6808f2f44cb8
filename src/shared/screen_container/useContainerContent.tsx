import type { ReactNode } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { ScreenName } from '@/app/routes/ScreenName';
import { selectIsOffline } from '@/app/state/genericAppState';
import { useAppSelector } from '@/app/state/hooks';

import { GenericError } from '../error_page/GenericError';
import { getSkeleton } from '../skeletons/getSkeleton';
import { ErrorAlertContainer } from './ErrorAlertContainer';
import { useFocusCallbacks } from './useFocusCallbacks';

export interface ContainerProps {
  children?: ReactNode;
  showLoading?: boolean;
  /** The screen whose skeleton is shown while loading; a screen without one gets an overlay. */
  skeletonLoaderType?: ScreenName;
  /** With `show`, an error page takes the place of the screen's body. */
  errorComponent?: {
    show: boolean;
    onErrorRetry?: () => void;
    /** Instead of going back. */
    onErrorNavigateHandler?: () => void;
    title?: string;
    message?: string;
  };
  offlineMessage?: string;
  onFocus?: () => void;
  onBlur?: () => void;
}

/**
 * What a screen's container shows: the screen's body, its skeleton or an error page, and nothing while only an overlay
 * is seen. `view` holds the properties that are meant for the view itself.
 */
export const useContainerContent = <Props extends ContainerProps>({
  children,
  showLoading = false,
  skeletonLoaderType,
  errorComponent,
  offlineMessage,
  onFocus,
  onBlur,
  ...view
}: Props) => {
  const { t } = useTranslation();
  const isOffline = useAppSelector(selectIsOffline);
  useFocusCallbacks({ onFocus, onBlur });

  const body = (): ReactNode => {
    if (showLoading) {
      const Skeleton = getSkeleton(skeletonLoaderType);
      return Skeleton && <Skeleton />;
    }
    if (!errorComponent?.show) return children;
    const { onErrorRetry, onErrorNavigateHandler, title, message } = errorComponent;
    return (
      <GenericError
        {...{ onErrorNavigateHandler, title, message }}
        onRetry={onErrorRetry}
        style={{ flexGrow: 1, justifyContent: 'center' }}
      />
    );
  };

  const shown = body();
  if (showLoading && !shown) return { content: null, view };
  const alerts = isOffline
    ? [{ title: t('connection-error:title'), message: offlineMessage ?? t('connection-error:description') }]
    : [];
  return { content: { body: shown, warning: <ErrorAlertContainer alerts={alerts} /> }, view };
};
