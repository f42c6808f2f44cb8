import { useCallback } from 'react';

import type { AppThunk } from '@/app/state/AppDispatch';
import { useAppDispatch } from '@/app/state/hooks';

import { setUserTheme, type UserTheme } from '../settingsSlice';
import { UserStorage } from '../UserStorage';

/** The app is drawn anew at once; the device keeps the theme for the next start. */
export const changeTheme =
  (theme: UserTheme): AppThunk =>
  (dispatch) => {
    dispatch(setUserTheme(theme));
    UserStorage.setUserTheme(theme);
  };

export const useThemeChange = () => {
  const dispatch = useAppDispatch();
  const handleThemeChange = useCallback((theme: UserTheme) => dispatch(changeTheme(theme)), [dispatch]);
  return { handleThemeChange };
};
