import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert } from '@/design_system';

/** Tells users whose session has just ended why they see the sign-in. */
export const UnAuthAlert = () => {
  const { t } = useTranslation();
  return (
    <Alert
      type="danger"
      title={t('common:access-deny-error.title')}
      message={t('common:access-deny-error.message')}
      dismissable
    />
  );
};
