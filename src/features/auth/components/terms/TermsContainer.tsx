import { useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useLeave } from '@/app/routes/useLeave';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { useTryAgain } from '@/app/state/useTryAgain';
import { Button, useTheme } from '@/design_system';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { useGetSettingsQuery } from '@/features/operator_settings/data/SettingsEndpoints';
import { GenericError } from '@/shared/error_page/GenericError';
import { FormBody } from '@/shared/forms/FormBody';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';
import { selectIsAuthenticated, setTermConsent } from '../../data/state/authenticationSlice';
import { useConsentMutation, useGetTermsQuery } from '../../data/terms/TermsEndpoints';
import { useSignOut } from '../logout/useSignOut';

import { termsToAsk } from '../../data/terms/consentRules';
import { prepareTermsFormForApi, type TermsFormValues } from '../../data/terms/termsForm';
import { aMomentLater } from './aMomentLater';
import { TermsForm } from './TermsForm';

/** Asks a new user for their consent to the terms, and a known one when these have changed. */
export const TermsContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const dispatch = useAppDispatch();
  const leave = useLeave();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const { data: terms, isLoading, isError, error, refetch } = useGetTermsQuery();
  // Reads the settings again: old ones may hold another choice about news, which the form would save anew.
  const country = useAppSelector(selectOperatorCountry);
  const settings = useGetSettingsQuery(country, { skip: !isSignedIn, refetchOnMountOrArgChange: true });
  const [heldAtFirst] = useState(settings.fulfilledTimeStamp);
  const isChoiceKnown = !isSignedIn || settings.fulfilledTimeStamp !== heldAtFirst;
  const failure = error ?? (isChoiceKnown ? undefined : settings.error);
  const readAgain = () => {
    if (isError) void refetch();
    if (settings.isError) void settings.refetch();
  };
  useTryAgain({ failure, isDone: !failure }, readAgain);
  const [consent] = useConsentMutation();
  const { handleLogout, isLogoutInProgress } = useSignOut();

  const answer = (values: TermsFormValues) => {
    const answers = prepareTermsFormForApi(values);
    // The app opens without waiting for the backend: the list of terms takes the answers at once.
    if (isSignedIn) return void consent({ terms: answers });
    dispatch(setTermConsent(answers));
    aMomentLater(leave);
  };

  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      <ScreenContainerScrollView showLoading={isLoading || !(isChoiceKnown || failure)} style={{ gap: theme.spacingS }}>
        {terms && !failure ? (
          <TermsForm terms={termsToAsk(terms, isSignedIn)} onSubmit={answer} showSubtitle={!isSignedIn} />
        ) : (
          <GenericError onRetry={readAgain} style={{ flexGrow: 1, justifyContent: 'center' }} />
        )}
        {isSignedIn && (
          <FormBody>
            <Button type="secondary" leftIcon="sign-out" isLoading={isLogoutInProgress} onPress={handleLogout}>
              {t('terms-change:cancel')}
            </Button>
          </FormBody>
        )}
      </ScreenContainerScrollView>
    </SafeAreaView>
  );
};
