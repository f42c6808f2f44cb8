import { StackActions } from '@react-navigation/native';
import { useTranslation } from '@/app/localisation/useTranslation';
import { useAuthNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch } from '@/app/state/hooks';
import { Button, SpacingComponent, Typography } from '@/design_system';
import { rtlDoubleChevronIcon } from '@/shared/chevron/rtlChevronIcons';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';
import { SafeAreaView } from 'react-native-safe-area-context';
import { View } from 'react-native';

import { AuthCacheKeys, useLogoutMutation } from '../../data/AuthEndpoints';
import { getInitialRouteName } from '../../data/login/getInitialRouteName';
import { useLoginType } from '../../data/login/useLoginType';
import { setIsAuthenticationSkipped } from '../../data/state/authenticationSlice';

/** A goodbye after the sign-out, for operators who want one. It stays until one of its buttons is pressed. */
export const LogoutContainer = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAuthNavigation();
  const { loginType, ssoProviderType } = useLoginType();
  const [, { reset: forgetLogout }] = useLogoutMutation({ fixedCacheKey: AuthCacheKeys.Logout });

  const signInAgain = () => {
    // With a single sign-on, the screen for the e-mail address would lead nowhere.
    navigation.dispatch(StackActions.popTo(getInitialRouteName({ loginType, ssoProviderType })));
    forgetLogout();
  };
  const skip = () => {
    forgetLogout();
    dispatch(setIsAuthenticationSkipped(true));
  };

  return (
    <SafeAreaView style={{ flex: 1 }}>
      <ScreenContainerView style={{ justifyContent: 'space-between' }}>
        <View style={{ flexGrow: 1, justifyContent: 'center' }}>
          <SpacingComponent size="L">
            <Typography type="h2" heading={1} textAlign="center">
              {t('logout:text')}
            </Typography>
          </SpacingComponent>
          <Button leftIcon="sign-in" onPress={signInAgain}>
            {t('menu:login-or-register-button')}
          </Button>
        </View>
        <Button type="text" rightIcon={rtlDoubleChevronIcon} onPress={skip}>
          {t('login:button-skip')}
        </Button>
      </ScreenContainerView>
    </SafeAreaView>
  );
};
