import { useTranslation } from '@/app/localisation/useTranslation';

import { ErrorPage, type ErrorPageProps } from './ErrorPage';

interface Props extends ErrorPageProps {
  showBackButton?: boolean;
  /** Without it there is no way back, nor a button for it. */
  onErrorNavigateHandler?: () => void;
  /** The user can name it to the support. */
  errorCode?: number;
}

/** An error page that can stand above all screens. */
export const GenericErrorRestricted = ({
  showBackButton = true,
  onErrorNavigateHandler,
  errorCode,
  message,
  ...page
}: Props) => {
  const { t } = useTranslation();
  const withCode = errorCode ? t('common:generic-error.message-with-code', { code: errorCode }) : undefined;
  return (
    <ErrorPage {...page} message={message ?? withCode} onBack={showBackButton ? onErrorNavigateHandler : undefined} />
  );
};
