import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useWaitForReturn } from '@/app/routes/useWaitForReturn';
import { useAppStore } from '@/app/state/hooks';
import { useToast } from '@/design_system';
import { TermsCacheKeys, TermsEndpoints, useConsentMutation } from '@/features/auth/data/terms/TermsEndpoints';
import { useLazyGetSettingsByOperatorIdQuery } from '@/features/operator_settings/data/SettingsEndpoints';

const SHARED = { fixedCacheKey: TermsCacheKeys.Consent };
const selectConsent = TermsEndpoints.endpoints.consent.select({ ...SHARED, requestId: undefined });

/** The consent that the terms' screen sends and the start waits for. */
export const useSharedConsent = () => useConsentMutation(SHARED);

export const useCrossOperatorConsentTerms = () => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const store = useAppStore();
  const navigation = useAppNavigation();
  const leaveFor = useWaitForReturn();
  const [readSettings, { isFetching }] = useLazyGetSettingsByOperatorIdQuery();
  const [, { reset }] = useSharedConsent();

  /** Whether a start at this operator may go ahead. */
  const consentOperatorTerms = async (operatorId: number): Promise<boolean> => {
    const { data: settings, isError } = await readSettings(operatorId);
    if (isError) showErrorToast(t('session:start.failure'));
    if (isError || !navigation.isFocused()) return false;
    if (!settings?.isEnabledForUnregisteredUsers || !settings.terms?.some((term) => term.consent_required)) return true;
    reset();
    await leaveFor(() => navigation.navigate('CrossOperatorTerms', { operatorId }));
    return selectConsent(store.getState()).isSuccess;
  };
  return { loading: isFetching, consentOperatorTerms };
};
