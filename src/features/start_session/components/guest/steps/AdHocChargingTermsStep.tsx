import { AdHocTermsForm } from '@/features/auth/components/terms_consent/AdHocTermsForm';
import { useGetTermsQuery } from '@/features/auth/data/terms/TermsEndpoints';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import type { StepProps } from './StepProps';

/** Asks a guest to accept the terms. The answers are neither sent nor kept. */
export const AdHocChargingTermsStep = ({ onNextStep }: StepProps) => {
  const { currentData: terms, isFetching, refetch } = useGetTermsQuery();
  return (
    <ScreenContainerScrollView
      showLoading={!terms && isFetching}
      errorComponent={{ show: !terms, onErrorRetry: () => void refetch() }}
    >
      {terms && <AdHocTermsForm terms={terms} onSubmit={onNextStep} />}
    </ScreenContainerScrollView>
  );
};
