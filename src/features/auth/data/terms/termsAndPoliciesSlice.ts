import { createAction, createReducer } from '@reduxjs/toolkit';

import { appStateReset } from '@/app/state/appStateReset';
import type { RootState } from '@/app/state/RootState';

import { TermsStorage } from './TermsStorage';

export interface TermsAndPoliciesState {
  /** Whether a guest has accepted the terms; signed-in users' answers are kept by the backend. */
  hasAcceptedTerms: boolean;
}

declare module '@/app/state/RootState' {
  interface RootState {
    termsAndPolicies: TermsAndPoliciesState;
  }
}

export const setTermsAccepted = createAction<boolean>('setTermsAccepted');

export const termsAndPoliciesReducer = createReducer(
  (): TermsAndPoliciesState => ({ hasAcceptedTerms: TermsStorage.getTermsAccepted() }),
  (builder) =>
    builder
      .addCase(setTermsAccepted, (state, { payload }) => void (state.hasAcceptedTerms = payload))
      .addCase(appStateReset, (state) => void (state.hasAcceptedTerms = false)),
);

export const selectHasAcceptedTerms = (state: RootState) => state.termsAndPolicies.hasAcceptedTerms;
