import { useMemo } from 'react';

import { useLeave } from '@/app/routes/useLeave';
import { prepareTermsFormForApi, type TermsFormValues } from '@/features/auth/data/terms/termsForm';
import { useGetSettingsByOperatorIdQuery } from '@/features/operator_settings/data/SettingsEndpoints';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';

import { CrossOperatorTermsForm } from './CrossOperatorTermsForm';
import { useSharedConsent } from './useCrossOperatorConsentTerms';

export const CrossOperatorTermsContainer = ({ operatorId }: { operatorId: number }) => {
  const leave = useLeave();
  const { currentData: settings, isFetching, refetch } = useGetSettingsByOperatorIdQuery(operatorId);
  const [consent, { isLoading, isError }] = useSharedConsent();
  const terms = useMemo(() => settings?.terms?.filter((term) => term.consent_required), [settings]);

  const submit = async (values: TermsFormValues) => {
    if (!(await consent({ terms: prepareTermsFormForApi(values) })).error) leave();
  };
  return (
    <ScreenContainerScrollView
      showLoading={isFetching}
      errorComponent={{ show: !terms, onErrorRetry: () => void refetch() }}
    >
      {terms && <CrossOperatorTermsForm terms={terms} onSubmit={submit} isLoading={isLoading} hasError={isError} />}
    </ScreenContainerScrollView>
  );
};
