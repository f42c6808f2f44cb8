import type { ComponentProps, ReactNode } from 'react';

import type { TextKey } from '@/app/localisation/TextKey';
import { useTranslation } from '@/app/localisation/useTranslation';
import type { Term } from '@/backend_client';
import { Button } from '@/design_system';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';
import { FormBody } from '@/shared/forms/FormBody';

import type { TermsFormValues } from '../../data/terms/termsForm';
import { TermsConsent } from './TermsConsent';
import { TermsConsentTestIds } from './TermsConsentTestIds';
import { useTermsForm } from './useTermsForm';

interface Props extends Pick<ComponentProps<typeof TermsConsent>, 'headerSlot' | 'showSubtitle'> {
  terms: readonly Term[];
  onSubmit: (values: TermsFormValues) => void;
  submitText?: TextKey;
  isLoading?: boolean;
  /** Stands above the button. */
  children?: ReactNode;
}

/** Terms, and the button that hands in the user's answers. */
export const TermsForm = ({
  terms,
  onSubmit,
  submitText = 'accept-terms-of-use:continue',
  isLoading = false,
  children,
  ...consent
}: Props) => {
  const { t } = useTranslation();
  const { control, errors, handleSubmit, isSubmitting } = useTermsForm({ terms });
  return (
    <FormBody>
      <TermsConsent {...consent} termsList={terms} control={control} errors={errors} isFormLoading={isSubmitting} />
      {children}
      <Button
        rightIcon={rtlChevronIcon}
        isLoading={isLoading || isSubmitting}
        loadingText={t('message:loading')}
        onPress={handleSubmit(onSubmit)}
        testID={TermsConsentTestIds.ContinueBtn}
      >
        {t(submitText)}
      </Button>
    </FormBody>
  );
};
