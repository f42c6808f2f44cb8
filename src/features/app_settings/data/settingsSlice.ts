import { createAction, createReducer } from '@reduxjs/toolkit';

import { themeConfiguration } from '@/app/brand/brandConfiguration';
import { DEFAULT_LANGUAGE, toServerLanguage } from '@/app/localisation/languageTags';
import type { RootState } from '@/app/state/RootState';
import { ThemeEnum } from '@/backend_client';
import { colourScheme } from '@/platform/colour_scheme/colourScheme';

import { UserStorage } from './UserStorage';

/** The choice of theme that follows the device. */
export const THEME_SYSTEM_VARIANT = 'SYSTEM';

export type DrawnTheme = 'LIGHT' | 'DARK';
export type UserTheme = DrawnTheme | typeof THEME_SYSTEM_VARIANT;

export interface SettingsState {
  /** The operator's default. */
  defaultLanguage: string;
  /** The language, with the operator's own wording if it has one: "de-x-pelumo". */
  userLanguage: string;
  userTheme: UserTheme;
}

declare module '@/app/state/RootState' {
  interface RootState {
    settings: SettingsState;
  }
}

export const setDefaultLanguage = createAction<string>('setDefaultLanguage');
export const setUserLanguage = createAction<string>('setUserLanguage');
export const setUserTheme = createAction<UserTheme>('setUserTheme');

const isUserTheme = (theme: unknown): theme is UserTheme =>
  theme === ThemeEnum.LIGHT || theme === ThemeEnum.DARK || theme === THEME_SYSTEM_VARIANT;

const storedSettings = (): SettingsState => {
  const theme = UserStorage.getUserTheme() ?? themeConfiguration.theme;
  return {
    defaultLanguage: DEFAULT_LANGUAGE,
    userLanguage: UserStorage.getUserLanguage() || DEFAULT_LANGUAGE,
    userTheme: isUserTheme(theme) ? theme : THEME_SYSTEM_VARIANT,
  };
};

export const settingsReducer = createReducer(storedSettings, (builder) =>
  builder
    .addCase(setDefaultLanguage, (state, { payload }) => {
      state.defaultLanguage = payload;
    })
    .addCase(setUserLanguage, (state, { payload }) => {
      state.userLanguage = payload;
    })
    .addCase(setUserTheme, (state, { payload }) => {
      state.userTheme = payload;
    }),
);

export const selectDefaultLanguage = (state: RootState) => state.settings.defaultLanguage;

/** The user's language, as the backend names it. */
export const selectUserLanguage = (state: RootState) => toServerLanguage(state.settings.userLanguage);

/** The theme to draw with now. */
export const selectUserTheme = ({ settings: { userTheme } }: RootState): DrawnTheme => {
  if (userTheme !== THEME_SYSTEM_VARIANT) return userTheme;
  return colourScheme() === 'light' ? ThemeEnum.LIGHT : ThemeEnum.DARK;
};
