import { useTranslation } from '@/app/localisation/useTranslation';
import { shownTree } from '@/app/routes/navigateTo';
import { useAuthNavigation } from '@/app/routes/useAppNavigation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/app/state/hooks';
import { LoginGrantTypeEnum } from '@/backend_client';
import { Button, Loader, Typography, useTheme } from '@/design_system';
import { rtlDoubleChevronIcon } from '@/shared/chevron/rtlChevronIcons';
import { FormAlert } from '@/shared/forms/FormAlert';
import { FormBody } from '@/shared/forms/FormBody';
import { ScreenContainerView } from '@/shared/screen_container/ScreenContainerView';
import { useOnArrival } from '@/shared/screen_container/useOnArrival';
import { useVisit } from '@/shared/visit/useVisit';

import { getInitialRouteName } from '../../data/login/getInitialRouteName';
import { useLogin } from '../../data/login/useLogin';
import { useLoginType } from '../../data/login/useLoginType';
import {
  selectIsAuthenticated,
  selectIsAuthenticationSkipped,
  selectSsoInProgress,
  setIsAuthenticationSkipped,
} from '../../data/state/authenticationSlice';

const openMainArea = () => {
  if (shownTree.isReady()) shownTree.resetRoot({ routes: [{ name: 'HomeDrawer' }] });
};

/** Signs in with the code of a followed login link. A guest comes here from the main area, others from the sign-in. */
export const PendingLoginLinkContainer = ({ loginLinkCode }: { loginLinkCode?: string }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const navigation = useAuthNavigation();
  const isGuest = useAppSelector(selectIsAuthenticationSkipped);
  const { loginType, createdAtLoginLink, lifetimeInMinutes } = useLoginType();
  const { login, hasError } = useLogin();

  const { act, isActing } = useVisit();
  const signIn = () =>
    act(async (visit) => {
      await login({ grantType: LoginGrantTypeEnum.LoginLink, loginLinkCode });
      // `login` is false too when only a read after the sign-in has failed, so this looks at the store.
      if (isGuest && selectIsAuthenticated(store.getState()) && visit.isHere()) openMainArea();
    });
  const isAnyoneSigningIn = useAppSelector(selectSsoInProgress);
  // Waits until no sign-in runs, and this screen is done with its last: a second one would be refused without a word.
  useOnArrival(() => void signIn(), !isAnyoneSigningIn && !isActing);
  const backToLogin = () => {
    const wayIn = getInitialRouteName({ loginType, createdAtLoginLink, lifetimeInMinutes });
    navigation.popTo(wayIn === 'LoginLinkConfirmation' ? wayIn : 'Login');
  };
  const skip = () => {
    if (isGuest) openMainArea();
    else dispatch(setIsAuthenticationSkipped(true));
  };

  return (
    <ScreenContainerView style={{ justifyContent: 'center', gap: theme.spacingS }}>
      {hasError ? (
        <FormBody>
          <FormAlert message={t('login:login-link-error')} />
          {!isGuest && (
            <Button type="secondary" onPress={backToLogin}>
              {t('login:back-to-login-button')}
            </Button>
          )}
          <Button type="secondary" rightIcon={rtlDoubleChevronIcon} onPress={skip}>
            {t('login:button-skip')}
          </Button>
        </FormBody>
      ) : (
        <>
          <Typography type="h1" textAlign="center">
            {t('login:logging-in-title')}...
          </Typography>
          <Loader size="L" type="circleFade" style={{ justifyContent: 'center' }} />
        </>
      )}
    </ScreenContainerView>
  );
};
