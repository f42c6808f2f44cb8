/*
 * Keeps the state of the flow after signing in: whether to show it, its screens and the position
 * among them. The setters each replace one value and leave the others alone, so callers combine
 * them; `decidePostSignUpFlow` sends the steps before the flag, so the list is ready when the flow
 * is shown.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import type { ScreenName } from '@/app/routes/ScreenName';
import type { RootState } from '@/app/state/RootState';

export interface UserSetupState {
  /** What a user still owes after signing in, step by step. */
  postSignUp: {
    shouldShowPostSignUpFlow: boolean;
    stepsPostSignUpFlow: ScreenName[];
    /**
     * New steps don't move this index; only its own action and the reset do.
     */
    stepIndexPostSignUpFlow: number;
  };
}

/**
 * This merges the key into the type only. The selectors below work if the reducer is mounted as
 * `userSetup`.
 */
declare module '@/app/state/RootState' {
  interface RootState {
    userSetup: UserSetupState;
  }
}

/**
 * These strings are the complete action types, without a prefix, so they must be unique across the
 * store.
 */
const UserSetUpActions = Object.freeze({
  setShouldShowPostSignUpFlow: 'setShouldShowPostSignUpFlow',
  setStepsPostSignUpFlow: 'setStepsPostSignUpFlow',
  setStepIndexPostSignUpFlow: 'setStepIndexPostSignUpFlow',
  resetPostSignUpFlow: 'resetPostSignUpFlow',
} as const);

export const setShouldShowPostSignUpFlow = createAction<boolean>(UserSetUpActions.setShouldShowPostSignUpFlow);
export const setStepsPostSignUpFlow = createAction<ScreenName[]>(UserSetUpActions.setStepsPostSignUpFlow);
export const setStepIndexPostSignUpFlow = createAction<number>(UserSetUpActions.setStepIndexPostSignUpFlow);
export const resetPostSignUpFlow = createAction(UserSetUpActions.resetPostSignUpFlow);

const initialState: UserSetupState = {
  postSignUp: { shouldShowPostSignUpFlow: false, stepsPostSignUpFlow: [], stepIndexPostSignUpFlow: 0 },
};

export const userSetupReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setShouldShowPostSignUpFlow, ({ postSignUp }, { payload }) => {
      postSignUp.shouldShowPostSignUpFlow = payload;
    })
    .addCase(setStepsPostSignUpFlow, ({ postSignUp }, { payload }) => {
      postSignUp.stepsPostSignUpFlow = payload;
    })
    .addCase(setStepIndexPostSignUpFlow, ({ postSignUp }, { payload }) => {
      postSignUp.stepIndexPostSignUpFlow = payload;
    })
    .addCase(resetPostSignUpFlow, () => initialState),
);

/**
 * Returns the whole object, so its users rerender when any of the three values changes; the
 * selectors below are narrower.
 */
export const selectStatePostSignUpFlow = (state: RootState) => state.userSetup.postSignUp;
export const selectShouldShowPostSignUpFlow = (state: RootState) => state.userSetup.postSignUp.shouldShowPostSignUpFlow;
export const selectStepsPostSignUpFlow = (state: RootState) => state.userSetup.postSignUp.stepsPostSignUpFlow;
/** @public */
export const selectStepIndexPostSignUpFlow = (state: RootState) => state.userSetup.postSignUp.stepIndexPostSignUpFlow;
