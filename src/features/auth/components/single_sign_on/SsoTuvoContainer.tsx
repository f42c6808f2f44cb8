import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppSelector } from '@/app/state/hooks';
import { LoginGrantTypeEnum, LoginTypeEnum } from '@/backend_client';
import { Button, useTheme } from '@/design_system';
import { FormAlert } from '@/shared/forms/FormAlert';
import { LoadingOverlay } from '@/shared/loading_overlay/LoadingOverlay';
import { SingleSignOnPage } from '@/shared/web_pages/SingleSignOnPage';

import { useLogin } from '../../data/login/useLogin';
import { selectSsoDetails } from '../../data/state/authenticationSlice';
import { SsoTuvoContainerTestIds } from './SsoTuvoContainerTestIds';

/** What the backend answers to a user whose charging card is unknown. */
const NO_VALID_CARDS = 'no_valid_rfid_cards';

/** The operator's own sign-in page, until it hands over a code. */
export const SsoTuvoContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const ssoDetails = useAppSelector(selectSsoDetails);
  const { login, isLoading, error, reset } = useLogin();
  if (!ssoDetails?.loginUrl) return null;

  const signIn = (code: string) =>
    void login({ grantType: LoginGrantTypeEnum.ThirdParty, loginType: LoginTypeEnum.Tuvo, granTypeToken: code });

  return (
    <SafeAreaView style={{ flex: 1, backgroundColor: theme.colorBase }}>
      <SingleSignOnPage
        loginUrl={ssoDetails.loginUrl}
        returnUrl={ssoDetails.returnUrl}
        onCode={signIn}
        testID={SsoTuvoContainerTestIds.WebView}
      >
        {error && (
          <View style={{ flex: 1, justifyContent: 'center', margin: theme.spacingS, gap: theme.spacingS }}>
            <FormAlert
              message={t(
                error.message === NO_VALID_CARDS ? 'sso-errors:no-valid-rfid-cards-tuvo' : 'sso-errors:cannot-login',
              )}
              testID={SsoTuvoContainerTestIds.ErrorAlert}
            />
            <Button leftIcon="arrow-clockwise" onPress={reset} testID={SsoTuvoContainerTestIds.RetryButton}>
              {t('sso:try-again-button')}
            </Button>
          </View>
        )}
      </SingleSignOnPage>
      {isLoading && <LoadingOverlay />}
    </SafeAreaView>
  );
};
