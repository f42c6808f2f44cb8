import { buildConfiguration } from '@brand/buildConfiguration';

import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { EmbeddedWebAppEndpointsTag, SettingsApiTag, TermsApiTag } from '@/app/cache/tags';
import { toServerLanguage } from '@/app/localisation/languageTags';
import { currentTranslation, t } from '@/app/localisation/texts';
import { userStay } from '@/app/state/userStay';
import { type ActiveLoginLink, backendClock, LoginGrantTypeEnum } from '@/backend_client';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { OperatorStorage } from '@/features/operator_country/data/state/OperatorStorage';

import { setLoginLink } from './login/endLoginLink';
import type { LoginParams } from './providers/LoginParams';
import { loginServiceProvider } from './providers/loginServiceProvider';
import type { Registration } from './register/registerUser';
import { AuthenticationService } from './state/AuthenticationService';
import { selectSsoDetails, setIsAdHoc } from './state/authenticationSlice';
import { AuthStorage } from './state/AuthStorage';

const SUCCESSFULLY_LOGGED_OUT = 'Successfully logged out';
const SUCCESSFULLY_SENT_FORGOTTEN_PASSWORD = 'Successfully send forgotten password';
const SUCCESSFULLY_RESET_PASSWORD = 'Successfully reset password';

/** Cache key under which all screens see the same sign-out. */
export const AuthCacheKeys = Object.freeze({ Logout: 'Logout' } as const);

interface PasswordReset {
  email: string;
  password: string;
  password_confirmation: string;
  /** The token in the link that brought the user here. */
  token?: string;
}

/** All ways into an account and out of it. None of them sets the user as signed in: `logIn` does that last. */
export const AuthEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    login: build.mutation<{ isAuthenticated: true }, LoginParams>({
      queryFn: fromBackend(async (_, params, { dispatch, getState }) => {
        const token = await loginServiceProvider(selectSsoDetails(getState()), params);
        if (!token) throw new Error(t('login:missing-token'));
        const { loginType, grantType } = params;
        // Who came by a link or a code may have no password, and isn't offered to change it.
        const isByLink = grantType === LoginGrantTypeEnum.LoginLink || grantType === LoginGrantTypeEnum.Pin;
        const provider = isByLink ? grantType : loginType;
        if (provider) AuthenticationService.setAuthenticated(token, dispatch, provider);
        AuthStorage.setIsAdHoc(false);
        dispatch(api.util.invalidateTags([TermsApiTag.Terms, EmbeddedWebAppEndpointsTag.GetEmbeddedWebApps]));
        return { isAuthenticated: true };
      }),
      invalidatesTags: [SettingsApiTag.Billing],
      extraOptions: { outlastsUser: true },
    }),

    /** Gets a token for a guest who charges. The store counts them as a guest only once they have taken all steps. */
    adHocLogin: build.mutation<boolean, void>({
      queryFn: fromBackend(async (sdk, _, { dispatch }) => {
        const token = await sdk.acquireAdHocToken(OperatorStorage.getOperatorCountry() ?? '');
        dispatch(setIsAdHoc(false));
        AuthenticationService.setAuthenticated(token, dispatch, null);
        AuthStorage.setIsAdHoc(true);
        return true;
      }),
      invalidatesTags: [SettingsApiTag.Billing],
      extraOptions: { outlastsUser: true },
    }),

    register: build.mutation<{ isAuthenticated: boolean }, Registration>({
      queryFn: fromBackend(async (sdk, { email, password, terms }, { dispatch, getState }) => {
        const language = toServerLanguage(currentTranslation().language);
        const token = await sdk.register(email, password, selectOperatorCountry(getState()), terms, language);
        AuthenticationService.setAuthenticated(token, dispatch, LoginGrantTypeEnum.Password);
        AuthStorage.setIsAdHoc(false);
        dispatch(api.util.invalidateTags([SettingsApiTag.Global]));
        return { isAuthenticated: true };
      }),
      invalidatesTags: [SettingsApiTag.Billing],
      extraOptions: { outlastsUser: true },
    }),

    /** If the provider or the backend can't be told, the user stays signed in. */
    logout: build.mutation<string, { providerServiceLogout: () => Promise<unknown> }>({
      queryFn: fromBackend(async (_, { providerServiceLogout }) => {
        await providerServiceLogout();
        return SUCCESSFULLY_LOGGED_OUT;
      }),
      // Resets the app after the request has succeeded: the screen that opens then may be the goodbye.
      onQueryStarted: (_, { dispatch, queryFulfilled }) => {
        const stay = userStay.signal();
        const leave = () => {
          // If the session was refused meanwhile, the user is out already, and the next one may be in.
          if (!stay.aborted) dispatch(AuthenticationService.resetAppState());
        };
        queryFulfilled.then(leave, () => undefined);
      },
      extraOptions: { outlastsUser: true },
    }),

    createLoginLink: build.mutation<ActiveLoginLink, string>({
      queryFn: fromBackend(async (sdk, email, { dispatch }) => {
        const sentAt = Date.now();
        const link = await sdk.registration().createLoginLink({ payload: { email } });
        // Browsers hide an answer's date if it comes from another host. The new link tells the backend's time too.
        backendClock.compare(link.createdAt, sentAt);
        dispatch(setLoginLink(() => link));
        return link;
      }),
    }),

    forgotPassword: build.mutation<string, { email: string }>({
      queryFn: fromBackend(async (sdk, payload) => {
        await sdk.registration().createProfileForgottenPassword({ payload });
        return SUCCESSFULLY_SENT_FORGOTTEN_PASSWORD;
      }),
    }),

    resetPassword: build.mutation<string, PasswordReset>({
      queryFn: fromBackend(async (sdk, payload) => {
        await sdk.registration().createPasswordReset({ payload });
        return SUCCESSFULLY_RESET_PASSWORD;
      }),
    }),

    profileExists: build.mutation<boolean, { email: string }>({
      queryFn: fromBackend(async (sdk, { email }, { getState }) => {
        const { id: clientId, secret: clientSecret } = buildConfiguration.backendConfiguration.oauth;
        const payload = { email, clientId, clientSecret, operatorCountry: selectOperatorCountry(getState()) };
        const { exists } = await sdk.profile().createProfileExists({ payload });
        return exists;
      }),
    }),
  }),
});

export const {
  useRegisterMutation,
  useLogoutMutation,
  useCreateLoginLinkMutation,
  useForgotPasswordMutation,
  useResetPasswordMutation,
  useProfileExistsMutation,
} = AuthEndpoints;
/** @public */
export const { useLoginMutation, useAdHocLoginMutation } = AuthEndpoints;
