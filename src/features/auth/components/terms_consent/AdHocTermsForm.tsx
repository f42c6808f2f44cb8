import type { ComponentProps } from 'react';
import type { ViewProps } from 'react-native';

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

interface Props extends ViewProps, Pick<ComponentProps<typeof TermsConsent>, 'headerSlot' | 'showSubtitle'> {
  terms: readonly Term[];
  onSubmit: (values: TermsFormValues) => void;
  submitText?: TextKey;
  isLoading?: boolean;
}

/** Terms, and the button that hands in the user's answers. `children` stand above the button. */
export const AdHocTermsForm = ({
  terms,
  onSubmit,
  submitText = 'accept-terms-of-use:continue',
  isLoading = false,
  headerSlot,
  showSubtitle,
  children,
  ...view
}: Props) => {
  const { t } = useTranslation();
  const { control, errors, handleSubmit, isSubmitting } = useTermsForm({ terms });
  return (
    <FormBody {...view}>
      <TermsConsent {...{ control, errors, headerSlot, showSubtitle }} termsList={terms} isFormLoading={isSubmitting} />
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
