import { useTranslation } from '@/app/localisation/useTranslation';
import { LoginGrantTypeEnum, LoginTypeEnum } from '@/backend_client';
import { Button, Separator, Typography } from '@/design_system';
import { useSettings } from '@/features/operator_settings/data/useSettings';
import { googleIdentity } from '@/platform/identity/googleIdentity';
import { useFocusCallbacks } from '@/shared/screen_container/useFocusCallbacks';

import { offeredProviders } from '../../data/login/offeredProviders';
import { useLogin } from '../../data/login/useLogin';
import { LoginContainerTestIds } from './LoginContainerTestIds';

const BUTTONS = {
  [LoginTypeEnum.Apple]: {
    icon: 'apple-logo',
    text: 'login:button-apple',
    testID: LoginContainerTestIds.LoginWithAppleButton,
  },
  [LoginTypeEnum.Google]: {
    icon: 'google-logo',
    text: 'login:button-google',
    testID: LoginContainerTestIds.LoginWithGoogleButton,
  },
} as const;

/** Buttons to sign in with an account elsewhere, where the operator allows it. */
export const OtherProviders = () => {
  const { t } = useTranslation();
  const { login, giveUp } = useLogin();
  const providers = offeredProviders(useSettings());
  // Only one sign-in runs at a time: one that is left behind here would block that of the next screen.
  useFocusCallbacks({
    onBlur: () => {
      googleIdentity.giveUp();
      giveUp();
    },
  });
  if (providers.length === 0) return null;
  return (
    <>
      <Separator />
      <Typography textAlign="center" testID={LoginContainerTestIds.LoginWithTitle}>
        {t('login:label.login-with')}
      </Typography>
      {providers.map((loginType) => {
        const { icon, text, testID } = BUTTONS[loginType];
        return (
          <Button
            key={loginType}
            type="secondary"
            leftIcon={icon}
            onPress={() => login({ grantType: LoginGrantTypeEnum.ThirdParty, loginType })}
            testID={testID}
          >
            {t(text)}
          </Button>
        );
      })}
    </>
  );
};
