import type { ComponentProps } from 'react';

import { useTranslation } from '@/app/localisation/useTranslation';
import { Alert } from '@/design_system';
import { AdHocTermsForm } from '@/features/auth/components/terms_consent/AdHocTermsForm';

interface Props extends ComponentProps<typeof AdHocTermsForm> {
  /** Whether sending the consent has failed. */
  hasError: boolean;
}

export const CrossOperatorTermsForm = ({ hasError, ...form }: Props) => {
  const { t } = useTranslation();
  return (
    <AdHocTermsForm {...form}>
      {hasError && <Alert type="warning" title={t('common:generic-error.message')} />}
    </AdHocTermsForm>
  );
};
