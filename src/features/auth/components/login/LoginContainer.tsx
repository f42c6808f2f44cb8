import { View } from 'react-native';

import { DevEndpointContainer } from '@/app/developer_server/DevEndpointContainer';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAuthNavigation } from '@/app/routes/useAppNavigation';
import { selectErrorsState } from '@/app/state/globalErrors';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { Button, Separator, Typography } from '@/design_system';
import { useOperator } from '@/features/operator_country/data/useOperator';
import { useOperatorSetupActions } from '@/features/operator_country/data/useOperatorSetupActions';
import { rtlChevronLeftIcon, rtlDoubleChevronIcon } from '@/shared/chevron/rtlChevronIcons';
import { LanguageSwitcher } from '@/shared/language_switcher/LanguageSwitcher';

import { setIsAuthenticationSkipped } from '../../data/state/authenticationSlice';
import { SignInPage } from '../sign_in_page/SignInPage';
import { LoginContainerTestIds } from './LoginContainerTestIds';
import { LoginForm } from './LoginForm';
import { OtherProviders } from './OtherProviders';
import { UnAuthAlert } from './UnAuthAlert';
import { useContinueWithEmail } from './useContinueWithEmail';

export const LoginContainer = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAuthNavigation();
  const { userUnAuth } = useAppSelector(selectErrorsState);
  const { isOperatorSetupEnabled } = useOperator();
  const { reselectOperatorCountry } = useOperatorSetupActions();
  const { continueWithEmail, isLoading, error } = useContinueWithEmail();

  const backToCountries = () => {
    reselectOperatorCountry();
    navigation.popTo('SelectOperatorCountry');
  };

  return (
    <SignInPage
      top={
        <View style={{ alignItems: 'flex-end' }}>
          {!isOperatorSetupEnabled && <LanguageSwitcher style={{ width: 150 }} />}
          <DevEndpointContainer />
        </View>
      }
      bottom={
        <Button
          type="secondary"
          rightIcon={rtlDoubleChevronIcon}
          onPress={() => dispatch(setIsAuthenticationSkipped(true))}
          testID={LoginContainerTestIds.SkipButton}
        >
          {t('login:button-skip')}
        </Button>
      }
    >
      {userUnAuth && <UnAuthAlert />}
      <Typography type="h1" heading={1} testID={LoginContainerTestIds.Title}>
        {t('login:email-screen-title')}
      </Typography>
      <LoginForm
        onSubmit={({ email }) => continueWithEmail(email)}
        isLoading={isLoading}
        error={error}
        errorTestId={LoginContainerTestIds.Error}
        inputTestId={LoginContainerTestIds.EmailInput}
        buttonTestId={LoginContainerTestIds.LoginButton}
      />
      <OtherProviders />
      {isOperatorSetupEnabled && (
        <>
          <Separator />
          <Button
            type="text"
            size="M"
            leftIcon={rtlChevronLeftIcon}
            onPress={backToCountries}
            testID={LoginContainerTestIds.BackToCountrySelection}
          >
            {t('login:button-back-to-country-selection')}
          </Button>
        </>
      )}
    </SignInPage>
  );
};
