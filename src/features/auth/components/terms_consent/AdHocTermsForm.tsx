import type { ViewProps } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { Term } from '@/backend_client';
import { Button } from '@/design_system';
import type { TermsFormValues } from '../../data/terms/termsForm';

import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';
import { FormBody } from '@/shared/forms/FormBody';
import { TermsConsent } from './TermsConsent';
import { TermsConsentTestIds } from './TermsConsentTestIds';
import { useTermsForm } from './useTermsForm';

interface Props extends ViewProps {
  terms: readonly Term[];
  onSubmit: (values: TermsFormValues) => void;
  isLoading: boolean;
}

/** The terms that a guest has to agree to. `children` stand above the button. */
export const AdHocTermsForm = ({ terms, onSubmit, isLoading, children, ...view }: Props) => {
  const { t } = useTranslation();
  const { control, errors, handleSubmit, isSubmitting } = useTermsForm({ terms });
  return (
    <FormBody {...view}>
      <TermsConsent termsList={terms} control={control} errors={errors} isFormLoading={isSubmitting} />
      {children}
      <Button
        rightIcon={rtlChevronIcon}
        isLoading={isLoading}
        loadingText={t('message:loading')}
        onPress={handleSubmit(onSubmit)}
        testID={TermsConsentTestIds.ContinueBtn}
      >
        {t('accept-terms-of-use:continue')}
      </Button>
    </FormBody>
  );
};
