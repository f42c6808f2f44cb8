import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useAppStore } from '@/app/state/hooks';
import { useToast } from '@/design_system';
import { TermsCacheKeys, TermsEndpoints, useConsentMutation } from '@/features/auth/data/terms/TermsEndpoints';
import { useLazyGetSettingsByOperatorIdQuery } from '@/features/operator_settings/data/SettingsEndpoints';
import type { Visit } from '@/shared/visit/useVisit';

const SHARED = { fixedCacheKey: TermsCacheKeys.Consent };
const selectConsent = TermsEndpoints.endpoints.consent.select({ ...SHARED, requestId: undefined });

/** The request by which the terms' screen sends the consent, and for which the start waits. */
export const useSharedConsent = () => useConsentMutation(SHARED);

export const useCrossOperatorConsentTerms = () => {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const store = useAppStore();
  const navigation = useAppNavigation();
  const [readSettings] = useLazyGetSettingsByOperatorIdQuery();
  const [, { reset }] = useSharedConsent();

  /** Asks for consent to this operator's terms if needed; true when the start may go ahead. */
  return async (operatorId: number, visit: Visit): Promise<boolean> => {
    const { data: settings, isError } = await readSettings(operatorId);
    const isAsked = settings?.isEnabledForUnregisteredUsers && settings.terms?.some((term) => term.consent_required);
    if (!isError && !isAsked) return true;
    if (isError || !visit.isHere()) {
      showErrorToast(t('session:start.failure'));
      return false;
    }
    reset();
    const isBack = await visit.ask(() => navigation.navigate('CrossOperatorTerms', { operatorId }));
    const hasAgreed = selectConsent(store.getState()).isSuccess;
    if (hasAgreed && !isBack) showErrorToast(t('session:start.failure'));
    return hasAgreed && isBack;
  };
};
