import { useTranslation } from '@/app/localisation/useTranslation';

import { ErrorPage, type ErrorPageProps } from './ErrorPage';

interface Props extends ErrorPageProps {
  /** The user can name it to the support. */
  errorCode?: number;
}

/** An error page that can stand above all screens, and so has no way back. */
export const GenericErrorRestricted = ({ errorCode, ...page }: Props) => {
  const { t } = useTranslation();
  const message = errorCode ? t('common:generic-error.message-with-code', { code: errorCode }) : undefined;
  return <ErrorPage message={message} {...page} />;
};
