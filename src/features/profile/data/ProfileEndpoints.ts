import { api } from '@/app/cache/api';
import { fromBackend, withRetries } from '@/app/cache/fromBackend';
import { inTurn } from '@/app/cache/inTurn';
import { mayHaveActed } from '@/app/cache/lost_answers/mayHaveActed';
import { orFindOut } from '@/app/cache/lost_answers/orFindOut';
import { toRequestError } from '@/app/cache/RequestError';
import { CHANGES_UNHEARD, InvoiceApiTag, ProfileApiTag } from '@/app/cache/tags';
import { tell } from '@/app/cache/tell';
import { DEFAULT_LANGUAGE } from '@/app/localisation/languageTags';
import type { AppThunk } from '@/app/state/AppDispatch';
import { userStay } from '@/app/state/userStay';
import {
  type LanguageTag,
  LoginTypeEnum,
  type PasswordChange,
  type Profile,
  type ProfileFields,
  type ReceiptEmail,
  type ResendVerifyTypeEnum,
  type SDK,
} from '@/backend_client';
import { AppSettingsService } from '@/features/app_settings/data/language/AppSettingsService';
import { selectUserLanguage } from '@/features/app_settings/data/settingsSlice';
import { GoogleAuthenticationService } from '@/features/auth/data/providers/GoogleAuthenticationService';
import { AuthenticationService } from '@/features/auth/data/state/AuthenticationService';
import { selectProvider } from '@/features/auth/data/state/authenticationSlice';
import { selectOperatorCountry } from '@/features/operator_country/data/state/operatorSetupSlice';
import { selectSettings } from '@/features/operator_settings/data/selectSettings';

/** Under this key the verification screens share one request for a new code. */
export const ProfileCacheKeys = Object.freeze({ ResendCode: 'ResendCode' } as const);

interface LanguageUpdate {
  language: LanguageTag;
  shouldUpdateServerLanguage: boolean;
}

const inAppsLanguage = (profile: Profile): Profile => ({
  ...profile,
  locale: AppSettingsService.mapLocale(profile.locale ?? DEFAULT_LANGUAGE),
});

/** Once the account is gone, the backend no longer knows its user. */
const findOutIfGone = async (sdk: SDK): Promise<'gone' | undefined> => {
  try {
    await sdk.oauth2Client.believingRefusals(() => sdk.profile().getProfile({}));
    return undefined;
  } catch (error) {
    if (toRequestError(error).response?.status === 401) return 'gone';
    throw error;
  }
};

export const ProfileEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getProfile: build.query<Profile, void>({
      queryFn: withRetries(
        fromBackend(async (sdk) => inAppsLanguage(await sdk.profile().getProfile({}))),
        { maxRetries: 2 },
      ),
      providesTags: [ProfileApiTag.Profile, CHANGES_UNHEARD],
    }),

    /** The operator's rules for profiles. */
    getProfileFields: build.query<ProfileFields, void>({
      queryFn: fromBackend(async (sdk, _, { getState }) => {
        const operatorCountry = selectOperatorCountry(getState());
        const { profileFields } = await sdk.settings().getSettingUser({ operatorCountry });
        return profileFields;
      }),
      providesTags: [ProfileApiTag.ProfileFields, CHANGES_UNHEARD],
    }),

    /** Fields that go out with others are made of the profile as it is right then, if that can be read. */
    updateProfile: build.mutation<
      Profile,
      Partial<Profile> | PasswordChange | ((profile: Profile | undefined) => Partial<Profile>)
    >({
      queryFn: fromBackend(async (sdk, change, { dispatch }) => {
        const read = () => sdk.profile().getProfile({});
        const saved = await inTurn('profile', async () => {
          const payload = typeof change === 'function' ? change(await read().catch(() => undefined)) : change;
          return sdk.profile().updateProfile({ payload });
        });
        const profile = inAppsLanguage(saved);
        // Shown at once, so that the user doesn't go back to the old profile.
        dispatch(changeProfile(profile));
        return profile;
      }),
      invalidatesTags: [ProfileApiTag.Profile],
    }),

    /** Where a guest's receipts go. */
    updateAdHocEmail: build.mutation<null, ReceiptEmail>({
      queryFn: fromBackend(async (sdk, payload) => {
        await sdk.profile().updateProfileEmail({ payload });
        return null;
      }),
      invalidatesTags: [ProfileApiTag.Profile],
    }),

    verifyProfile: build.mutation<null, { code: string; type: ResendVerifyTypeEnum }>({
      queryFn: fromBackend(async (sdk, payload) => {
        await sdk.profile().createProfileVerify({ payload });
        return null;
      }),
      // If the answer was lost, the code may have been accepted all the same.
      invalidatesTags: (_, error) => (!error || mayHaveActed(error) ? [ProfileApiTag.Profile] : []),
    }),

    resendCode: build.mutation<string, ResendVerifyTypeEnum>({
      queryFn: fromBackend(async (sdk, type) => {
        await sdk.profile().createProfileResendCode({ payload: { type } });
        return 'success';
      }),
    }),

    /** Deletes the account for good. The app then forgets its user, unless somebody else has signed in since. */
    deleteProfile: build.mutation<string, void>({
      queryFn: fromBackend(async (sdk, _, { dispatch, getState }) => {
        const stay = userStay.signal();
        if (selectProvider(getState()) === LoginTypeEnum.Google) await new GoogleAuthenticationService().logout();
        await orFindOut<unknown>(sdk.profile().deleteProfile({}), () => findOutIfGone(sdk));
        if (!stay.aborted) dispatch(AuthenticationService.resetAppState());
        return 'profile deleted';
      }),
      extraOptions: { outlastsUser: true },
    }),

    getExportUrl: build.query<string, void>({
      queryFn: fromBackend(async (sdk) => {
        const { url } = await sdk.profile().getExportCreate({});
        return url;
      }),
      providesTags: [ProfileApiTag.ExportUrl],
    }),

    updateLanguage: build.mutation<boolean, LanguageUpdate>({
      queryFn: fromBackend(async (_, update, { dispatch, getState }) => {
        const settings = selectSettings(getState());
        if (!settings) throw new Error('The operator’s settings are not known yet');
        const { customLocaleCode } = settings.translations;
        await AppSettingsService.changeUserLanguage({ ...update, customLocaleCode, dispatch });
        // The app adopts the language of the profile, so the new one is noted there at once; but not after the user has
        // already chosen another.
        if (update.shouldUpdateServerLanguage && selectUserLanguage(getState()) === update.language) {
          dispatch(changeProfile({ locale: update.language }));
        }
        return true;
      }),
      invalidatesTags: [InvoiceApiTag.GetInvoiceDetails],
      extraOptions: { outlastsUser: true },
    }),

    /** The switch shows the change at once. */
    updateNewsAndPromotions: build.mutation<Pick<Profile, 'receiveNewsAndPromotions'>, boolean>({
      queryFn: fromBackend(async (sdk, receiveNewsAndPromotions) => {
        const answer = await inTurn('profile', () =>
          sdk.profile().updateProfile({ payload: { receiveNewsAndPromotions } }),
        );
        return { receiveNewsAndPromotions: answer.receiveNewsAndPromotions };
      }),
      onQueryStarted(receiveNewsAndPromotions, { dispatch, queryFulfilled }) {
        dispatch(changeProfile({ receiveNewsAndPromotions }, queryFulfilled));
      },
      // If the answer was lost, the backend may have made the change all the same.
      invalidatesTags: (_, error) => (error ? [ProfileApiTag.Profile] : []),
    }),
  }),
});

export const {
  useGetProfileQuery,
  useGetProfileFieldsQuery,
  useUpdateProfileMutation,
  useUpdateAdHocEmailMutation,
  useVerifyProfileMutation,
  useResendCodeMutation,
  useDeleteProfileMutation,
  useLazyGetExportUrlQuery,
  useUpdateLanguageMutation,
  useUpdateNewsAndPromotionsMutation,
} = ProfileEndpoints;
/** @public */
export const { useLazyGetProfileQuery, useLazyGetProfileFieldsQuery } = ProfileEndpoints;

/** `until` is for a change that the backend has yet to make: if it fails, the profile goes back. */
export const changeProfile = (changes: Partial<Profile>, until?: Promise<unknown>): AppThunk =>
  tell(ProfileEndpoints.endpoints.getProfile, undefined, (profile) => ({ ...profile, ...changes }), { until });
