import type { ViewProps } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';
import type { Term } from '@/backend_client';
import { Button } from '@/design_system';
import { rtlChevronIcon } from '@/shared/chevron/rtlChevronIcons';
import { FormBody } from '@/shared/forms/FormBody';
import { TermsConsent } from '../terms_consent/TermsConsent';
import { TermsConsentTestIds } from '../terms_consent/TermsConsentTestIds';
import { useTermsForm } from '../terms_consent/useTermsForm';
import { HtmlRenderer } from '@/shared/web_pages/HtmlRenderer';

import type { TermsFormValues } from '../../data/terms/termsForm';

interface Props extends ViewProps {
  terms: readonly Term[];
  onSubmit: (values: TermsFormValues) => void;
  showSubtitle?: boolean;
}

/** Terms, each below a summary of what has changed in it. */
export const TermsForm = ({ terms, onSubmit, showSubtitle = false, ...view }: Props) => {
  const { t } = useTranslation();
  const { control, errors, handleSubmit, isSubmitting } = useTermsForm({ terms });
  return (
    <FormBody {...view}>
      <TermsConsent
        termsList={terms}
        control={control}
        errors={errors}
        isFormLoading={isSubmitting}
        headerSlot={({ version_summary }) =>
          version_summary ? <HtmlRenderer htmlSource={version_summary} disableNestedScrolling /> : null
        }
        showSubtitle={showSubtitle}
      />
      <Button
        rightIcon={rtlChevronIcon}
        isLoading={isSubmitting}
        loadingText={t('message:loading')}
        onPress={handleSubmit(onSubmit)}
        testID={TermsConsentTestIds.ContinueBtn}
      >
        {t('terms-change:continue')}
      </Button>
    </FormBody>
  );
};
