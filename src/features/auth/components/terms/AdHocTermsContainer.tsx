import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppDispatch } from '@/app/state/hooks';
import { Button, useTheme } from '@/design_system';
import { FormBody } from '@/shared/forms/FormBody';
import { ScreenContainerScrollView } from '@/shared/screen_container/ScreenContainerScrollView';
import { setIsAuthenticationSkipped } from '../../data/state/authenticationSlice';
import { setTermsAccepted } from '../../data/terms/termsAndPoliciesSlice';
import { useGetTermsQuery } from '../../data/terms/TermsEndpoints';
import { TermsStorage } from '../../data/terms/TermsStorage';
import { AdHocTermsForm } from '../terms_consent/AdHocTermsForm';

import { aMomentLater } from './aMomentLater';

/** Asks a guest for their consent. They have no account, so only this device knows the answer. */
export const AdHocTermsContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const dispatch = useAppDispatch();
  const { data: terms, isLoading, isError, refetch } = useGetTermsQuery();

  const accept = () => {
    TermsStorage.setTermsAccepted();
    aMomentLater(() => dispatch(setTermsAccepted(true)));
  };
  const backToLogin = () => dispatch(setIsAuthenticationSkipped(false));

  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      <ScreenContainerScrollView
        showLoading={isLoading}
        errorComponent={{
          show: isError || !terms,
          onErrorRetry: () => void refetch(),
          onErrorNavigateHandler: backToLogin,
        }}
        style={{ gap: theme.spacingS }}
      >
        {terms && <AdHocTermsForm terms={terms} onSubmit={accept} />}
        <FormBody>
          <Button type="secondary" leftIcon="sign-out" onPress={backToLogin}>
            {t('accept-terms-of-use:back-to-login')}
          </Button>
        </FormBody>
      </ScreenContainerScrollView>
    </SafeAreaView>
  );
};
