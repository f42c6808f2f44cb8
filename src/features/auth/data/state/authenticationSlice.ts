import { createAction, createReducer } from '@reduxjs/toolkit';

import { appStateReset } from '@/app/state/appStateReset';
import type { RootState } from '@/app/state/RootState';
import type { CountryCode, LoginAndSignupSettings, TermConsentMap } from '@/backend_client';

export type SsoDetails = NonNullable<LoginAndSignupSettings['ssoDetails']>;

/** The person who signs up. */
interface Applicant {
  email: string;
  country: CountryCode | undefined;
}

/** Who the user is, as far as the app knows. Never stored. */
export interface AuthenticationState {
  isAuthenticated: boolean;
  /** The user browses without signing in. */
  isAuthenticationSkipped: boolean;
  /** The operator's page for new sign-ins won't open: the user was signed in at the start, or has seen it. */
  isAlreadyAuthenticated: boolean;
  /** The present token is that of a guest who charges. */
  isAdHoc: boolean;
  isAdHocStepsCompleted: boolean;
  /** A sign-in is running, on any screen. */
  ssoInProgress: boolean;
  ssoDetails?: SsoDetails;
  /** How the user has signed in: a `LoginTypeEnum` value, or "password" for every way without an outside provider. */
  provider: string | null;
  /** The answers from the terms step of the sign-up, until the sign-up is done. */
  termConsent?: TermConsentMap;
  /** The person who was asked for the consent, which counts for nobody else. */
  consentAskedOf?: Applicant;
}

declare module '@/app/state/RootState' {
  interface RootState {
    authentication: AuthenticationState;
  }
}

export const setIsAuthenticated = createAction<boolean>('setIsAuthenticated');
export const setIsAlreadyAuthenticated = createAction<boolean>('setIsAlreadyAuthenticated');
export const setSsoInProgress = createAction<boolean>('setSsoInProgress');
export const setSsoDetails = createAction<SsoDetails | undefined>('setSsoDetails');
export const setIsAuthenticationSkipped = createAction<boolean>('setIsAuthenticationSkipped');
export const setIsAdHoc = createAction<boolean>('setIsAdHoc');
export const setIsAdHocStepsCompleted = createAction<boolean>('setIsAdHocStepsCompleted');
export const setProvider = createAction<string | null>('setProvider');
export const askForTermConsent = createAction<Applicant>('askForTermConsent');
export const setTermConsent = createAction<TermConsentMap>('setTermConsent');
export const resetTermConsent = createAction('resetTermConsent');

const initialState: AuthenticationState = {
  isAuthenticated: false,
  isAuthenticationSkipped: false,
  isAlreadyAuthenticated: false,
  isAdHoc: false,
  isAdHocStepsCompleted: false,
  ssoInProgress: false,
  provider: null,
};

export const authenticationReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setIsAuthenticated, (state, { payload }) => void (state.isAuthenticated = payload))
    .addCase(setIsAlreadyAuthenticated, (state, { payload }) => void (state.isAlreadyAuthenticated = payload))
    .addCase(setSsoInProgress, (state, { payload }) => void (state.ssoInProgress = payload))
    .addCase(setSsoDetails, (state, { payload }) => void (state.ssoDetails = payload))
    .addCase(setIsAuthenticationSkipped, (state, { payload }) => void (state.isAuthenticationSkipped = payload))
    .addCase(setIsAdHoc, (state, { payload }) => void (state.isAdHoc = payload))
    .addCase(setIsAdHocStepsCompleted, (state, { payload }) => void (state.isAdHocStepsCompleted = payload))
    .addCase(setProvider, (state, { payload }) => void (state.provider = payload))
    .addCase(askForTermConsent, (state, { payload }) => ({ ...state, termConsent: undefined, consentAskedOf: payload }))
    .addCase(setTermConsent, (state, { payload }) => void (state.termConsent = payload))
    .addCase(resetTermConsent, (state) => ({ ...state, termConsent: undefined, consentAskedOf: undefined }))
    // The operator's single sign-on stays, so that its screens work again at once.
    .addCase(appStateReset, ({ ssoDetails, ssoInProgress }) => ({
      ...initialState,
      ssoDetails,
      ssoInProgress,
    })),
);

export const selectIsAuthenticated = (state: RootState) => state.authentication.isAuthenticated;
export const selectIsAlreadyAuthenticated = (state: RootState) => state.authentication.isAlreadyAuthenticated;
export const selectIsAdHoc = (state: RootState) => state.authentication.isAdHoc;
export const selectIsAdHocStepsCompleted = (state: RootState) => state.authentication.isAdHocStepsCompleted;
export const selectSsoDetails = (state: RootState) => state.authentication.ssoDetails;
export const selectSsoInProgress = (state: RootState) => state.authentication.ssoInProgress;
export const selectIsAuthenticationSkipped = (state: RootState) => state.authentication.isAuthenticationSkipped;
export const selectProvider = (state: RootState) => state.authentication.provider;
export const selectTermConsent = (
  { authentication: { termConsent, consentAskedOf } }: RootState,
  { email, country }: Applicant,
) => (consentAskedOf?.email === email && consentAskedOf.country === country ? termConsent : undefined);
