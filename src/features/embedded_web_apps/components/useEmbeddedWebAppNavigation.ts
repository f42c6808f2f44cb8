import { api } from '@/app/cache/api';
import { SubscriptionsApiTag } from '@/app/cache/tags';
import { navigateTo } from '@/app/routes/navigateTo';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { useLeave } from '@/app/routes/useLeave';
import { useAppDispatch, useAppSelector } from '@/app/state/hooks';
import { EmbeddedWebAppNavigationType, EmbeddedWebAppTrigger, LoginGrantTypeEnum } from '@/backend_client';
import { useLogin } from '@/features/auth/data/login/useLogin';
import { setIsAlreadyAuthenticated } from '@/features/auth/data/state/authenticationSlice';

import { selectedEmbeddedApp, selectedEmbeddedAppParams } from '../data/embeddedWebAppSlice';

/** What follows when the user leaves an embedded app. That depends on what had opened it. */
export const useEmbeddedWebAppNavigation = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { login } = useLogin();
  const backToLogin = useLeave(() => navigation.popTo('Login'));
  const app = useAppSelector(selectedEmbeddedApp);
  const params = useAppSelector(selectedEmbeddedAppParams);

  /** After a sign-in other screens take over by themselves, so only a failure has to lead back. */
  const signIn = async (nonce: string) => {
    if (!(await login({ grantType: LoginGrantTypeEnum.Nonce, nonce }))) backToLogin();
  };
  const startCharging = () => {
    navigation.goBack();
    const { evseId, locationId } = params ?? {};
    if (evseId !== undefined && locationId !== undefined) navigateTo('StartChargingSession', { evseId, locationId });
  };

  const navigate = async (type: EmbeddedWebAppNavigationType, { nonce }: { nonce?: string } = {}): Promise<void> => {
    if (!app) return;
    if (type === EmbeddedWebAppNavigationType.Back) return navigation.goBack();
    switch (app.trigger) {
      case EmbeddedWebAppTrigger.OnEvseSelected:
      case EmbeddedWebAppTrigger.OnEvseCustomButton:
        return startCharging();
      case EmbeddedWebAppTrigger.OnSignUp:
        return nonce ? signIn(nonce) : navigation.goBack();
      case EmbeddedWebAppTrigger.Login:
        dispatch(setIsAlreadyAuthenticated(true));
        break;
      case EmbeddedWebAppTrigger.OnSubscriptionCancel:
        dispatch(api.util.invalidateTags([SubscriptionsApiTag.SubscriptionSettings]));
        break;
      default:
    }
    navigation.goBack();
  };

  return { navigate };
};
